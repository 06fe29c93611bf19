import { OPERATOR } from '@/platform/config';

export const aboutContent = {
  zh: `# 关于我们

__岚屿轻歌 Orvanel__

## 岚屿轻歌是什么

岚屿轻歌（Orvanel）是桌上角色扮演游戏（TRPG）玩家的聚会之地，由一群爱好者搭建。你可以在这里结识志趣相投的玩家，交流跑团时的故事，寻找并推荐好模组。

## 为什么要做岚屿轻歌

想找到一个合适的模组并不容易：它们散落在各处，读完之前很难知道是否适合自己的桌。我作为主持人，常常为下一次开团翻找一整晚；等到终于跑完，满心的话又不知道能和谁聊。我们希望有一个地方，让找模组不再靠运气，也让跑完团的人总能找到可以聊的伙伴。

## 「岚屿轻歌」这个名字

「岚」是山间的雾气。一场故事开始时，谁也看不清前方有什么。

「屿」是海上的小岛。几个人围坐一桌，便有了一个只属于他们的世界。

「轻歌」是轻声唱起的歌。它不必响亮，却会在散场之后留在心里。

多年以后，骰子的点数也许早已忘记，我们记得的是那一刻大家一起屏住的呼吸。

雾中的岛，岛上的歌：这就是我们想为每一张桌子留住的东西。

（试着轻声念一遍「岚屿轻歌」，它听起来也有一点像在哼歌。）

## 在这里可以做什么

- 发现模组：找到适合自己和同伴的下一个故事。
- 添加模组：收录你知道的模组，也可以发布自己的作品。
- 记录玩过的模组：留下标记和评价，为后来的玩家指路。
- 提出问题：关于规则、带团或某个模组，尽管问。
- 分享知识：把你的经验和答案讲给需要的人。
- 结识其他成员：找到聊得来的人，也许就是下一张桌子的同伴。

## 联系我们

社交网络：${OPERATOR.profileUrl}

电子邮箱：${OPERATOR.contactAddress}

## 感谢你读到这里
`,
  en: `# About us

__岚屿轻歌 Orvanel__

## What is Orvanel (岚屿轻歌)?

Orvanel is a meeting place for people who play tabletop role-playing games (TRPGs), made by enthusiasts. Here you can find like-minded players, swap stories from your sessions, and discover and recommend scenarios.

## Why we made it

A fitting scenario is hard to find: they are scattered all over, and until you have read one you can't tell whether it suits your table. As a game master I have often spent a whole evening searching for the next session. And when we had finally played it, I was full of things to say and had nobody to say them to. We wanted a place where finding a scenario is no longer a matter of luck, and where there is always somebody to talk it over with afterwards.

## The name 岚屿轻歌

岚 is the mist in the mountains. When a story begins, nobody can see what lies ahead.

屿 is a small island in the sea. A few people sit down at a table, and there is a world that belongs to them alone.

轻歌 is a song sung softly. It needn't be loud to stay with you after everyone has gone home.

Years later the numbers on the dice are long forgotten. What we remember is the moment when the whole table held its breath.

An island in the mist, and a song on the island: this is what we would like to keep for every table.

(Say it softly, “lán yǔ qīng gē”, and it sounds a little like humming, too.)

## What you can do here

- Discover scenarios: find the next story that suits you and your group.
- Add scenarios: enter those you know, or publish works of your own.
- Keep a record of what you have played: your marks and reviews guide the players who come after you.
- Ask questions: about rules, about running a game, about any scenario.
- Share what you know: pass your experience and your answers on to those who need them.
- Meet other members: the people you enjoy talking to may be your next group.

## Contact

Social network: ${OPERATOR.profileUrl}

E-mail: ${OPERATOR.contactAddress}

## Thank you for reading
`,
  ja: `# 私たちについて

__岚屿轻歌 Orvanel__

## Orvanel（岚屿轻歌）とは

Orvanelは、テーブルトークRPG（TRPG）を遊ぶ人たちの集いの場です。愛好家の手で作られました。気の合う仲間を見つけ、セッションの思い出を語り合い、シナリオを探したり薦めたりできます。

## なぜ作ったのか

ぴったりのシナリオを見つけるのは簡単ではありません。あちこちに散らばっていて、自分の卓に合うかどうかは読み終えるまでわからないからです。ゲームマスターの私も、次のセッションのために一晩中探し回ったことが何度もあります。ようやく遊び終えると、話したいことは山ほどあるのに、話せる相手がいません。シナリオ探しが運任せにならず、遊んだあとにはいつでも語り合える相手がいる。そんな場所が欲しいと思いました。

## 「岚屿轻歌」という名前

「岚」は山にかかる霧のこと。物語が始まるとき、この先に何があるのかは誰にも見えません。

「屿」は海に浮かぶ小さな島。数人が卓を囲めば、そこに自分たちだけの世界が生まれます。

「轻歌」はそっと口ずさむ歌。大きな声でなくても、解散したあとまで心に残ります。

何年もたてば、ダイスの出目は忘れてしまうでしょう。覚えているのは、卓のみんなが息をのんだあの瞬間です。

霧の中の島と、島に流れる歌。それが、すべての卓のために残しておきたいものです。

（「ラン・ユー・チン・ガー」と小さく声に出してみてください。響きも少し鼻歌に似ています。）

## ここでできること

- シナリオを見つける：自分と仲間に合う、次の物語を探せます。
- シナリオを追加する：知っているシナリオを登録したり、自分の作品を公開したりできます。
- 遊んだシナリオを記録する：あなたの印や評価が、あとに続くプレイヤーの道しるべになります。
- 質問する：ルールのこと、マスタリングのこと、シナリオのこと、何でも聞いてください。
- 知識を分かち合う：あなたの経験や答えを、必要としている人に伝えられます。
- ほかのメンバーと出会う：話の合う人が、次の卓の仲間になるかもしれません。

## お問い合わせ

SNS：${OPERATOR.profileUrl}

メール：${OPERATOR.contactAddress}

## お読みいただきありがとうございます
`,
  ko: `# 소개

__岚屿轻歌 Orvanel__

## Orvanel(岚屿轻歌)은 어떤 곳인가요?

Orvanel은 TRPG(테이블톱 롤플레잉 게임)를 즐기는 사람들이 모이는 곳으로, 애호가들이 직접 만들었습니다. 마음이 맞는 플레이어를 만나고, 세션에서 생긴 이야기를 나누고, 좋은 시나리오를 찾고 추천할 수 있습니다.

## 왜 만들었나요?

나에게 맞는 시나리오를 찾기란 쉽지 않습니다. 여기저기 흩어져 있는 데다, 다 읽기 전에는 우리 테이블에 맞는지 알 수 없기 때문입니다. 마스터인 저도 다음 세션을 준비하느라 저녁 내내 찾아 헤맨 적이 많습니다. 그리고 마침내 플레이를 마치면 하고 싶은 말은 가득한데 나눌 사람이 없었습니다. 시나리오를 찾는 일이 더는 운에 달려 있지 않고, 플레이한 뒤에는 언제든 함께 이야기할 사람이 있는 곳을 만들고 싶었습니다.

## ‘岚屿轻歌’라는 이름

‘岚’은 산에 어린 안개입니다. 이야기가 시작될 때는 앞에 무엇이 있는지 아무도 알 수 없습니다.

‘屿’는 바다 위의 작은 섬입니다. 몇 사람이 테이블에 둘러앉으면 그들만의 세계가 생겨납니다.

‘轻歌’는 나직이 부르는 노래입니다. 소리가 크지 않아도 모두 돌아간 뒤까지 마음에 남습니다.

몇 해가 지나면 주사위 눈은 잊히겠지요. 우리가 기억하는 것은 테이블의 모두가 숨을 죽였던 그 순간입니다.

안개 속의 섬, 그리고 그 섬의 노래. 저희가 모든 테이블을 위해 간직하고 싶은 것입니다.

(‘란위칭거’라고 나직이 읽어 보세요. 소리도 콧노래와 조금 닮았습니다.)

## 여기서 할 수 있는 일

- 시나리오 찾기: 나와 일행에게 어울리는 다음 이야기를 찾을 수 있습니다.
- 시나리오 추가하기: 알고 있는 시나리오를 등록하거나 직접 만든 작품을 공개할 수 있습니다.
- 플레이한 시나리오 기록하기: 남긴 표시와 평가가 다음 플레이어에게 길잡이가 됩니다.
- 질문하기: 룰, 마스터링, 시나리오에 대해 무엇이든 물어보세요.
- 지식 나누기: 경험과 답을 필요한 사람에게 전할 수 있습니다.
- 다른 멤버 만나기: 이야기가 잘 통하는 사람이 다음 테이블의 동료가 될지도 모릅니다.

## 연락처

SNS: ${OPERATOR.profileUrl}

이메일: ${OPERATOR.contactAddress}

## 읽어 주셔서 감사합니다
`,
};
