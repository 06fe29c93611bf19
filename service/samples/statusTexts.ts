import type { TextLanguage } from './sentences';

/** What members write about an evening, by language. */
export const STATUS_TEXTS: Readonly<Record<TextLanguage, readonly string[]>> = {
  zh: [
    '今晚的团结束了。最后一个骰子掷出大失败，全桌沉默了整整一分钟。',
    '#跑团 招两位 PL，周六晚八点，线上语音，新手也欢迎。',
    '重读了第一次带团时写的笔记，原来那时候连聆听检定都不会用……',
    '把《雾港》的时间表重新排了一遍，终于不用在桌上翻三十页了。 #COC',
    '想问问大家：**秘密团**的手记一般提前多久发给玩家？\n\n我现在是提前两天，但总有人开场前五分钟才打开。',
    '灯。',
    '新买的骰子太轻了，总觉得它在敷衍我。 :d20:',
    '玩家给路过的马夫起了名字。完了，马夫现在是主角。',
    '下雨，热茶，一盏台灯，还有写了一半的凶手。',
    '有人知道哪里能买到老式煤油灯的音效吗？',
    '复盘：我以为线索给得太多，他们以为线索给得太少。',
    '周末的团改到周日。猫把地图踩湿了。',
    '第一次被 NPC 的台词弄哭，而且那台词是我自己写的。',
    '今天只准备了一个开场和一把钥匙，跑了五个小时。 #跑团',
    '“你确定吗？”全桌最有杀伤力的四个字。',
    '给新人的建议：别怕问规则，带团的人多半也在偷偷翻书。',
    '把三年前的角色卡翻出来，那时候的字比现在认真多了。',
    '求问：恐怖团配什么零食不会吵到麦克风？',
  ],
  'zh-Hant': [
    '昨晚的劇本後勁太強，今天上班一直在想那盞燈。',
    '收到朋友手繪的角色立繪，感動到說不出話！ #TRPG',
    '第一次當 KP 順利結束，雖然地圖忘了存檔，大家還是玩得很開心。',
    '週五晚上的咖啡館，六顆骰子，一張用餐巾紙畫的地圖。',
    '我的偵探今天失業了，原因是太會偵探。',
    '誰能推薦一首適合暴風雨的曲子？要能循環四個小時的那種。',
    '把手札折成信封寄給玩家，他們到現在還沒拆。',
    '劇本寫到第三稿，兇手終於有了動機。',
  ],
  en: [
    'Session nine. They finally opened the door I had described in session one.',
    'My players spent forty minutes interrogating a goose. The goose knows nothing. The goose has never known anything. #TRPG',
    'Looking for a scenario for two players and one very tired keeper. Anything under three hours?',
    'Prep tip: write the last scene first, then delete it.',
    "We lost the lighthouse keeper's dog tonight and I have never seen grown adults cry like that.",
    'Dice are just very small, very rude storytellers :d20:',
    'Ok.',
    'The new player asked the butler how his day was. Nobody has ever asked the butler. I had to invent a whole butler.',
    'Tea, rain, a lamp, and half a murderer on the page.',
    'Ran a heist tonight. They stole the wrong painting, on purpose, because it looked lonely.',
    'Does anybody else keep the character sheets of the dead?',
    'My handwriting is now canon. The cultists cannot spell either.',
    'Somebody brought a bell. Somebody else brought a smaller bell. I have lost control of this table. #TRPG',
    'Reminder to myself: the clue is not hidden if nobody knows there is a desk.',
    'Six players, one torch, and a very long corridor. That was the whole evening, and it was perfect.',
    'Finished the map. There is a room on it that I do not remember drawing.',
    'We started at seven and said goodbye at two. I am too old for this, and I will do it again on Friday.',
    'New rule at my table: whoever splits the party makes the tea.',
    'Quiet week. I painted one small door.',
  ],
  ja: [
    '今夜の卓、最高でした。ラストの選択で全員が黙ってしまった瞬間が忘れられない。 #クトゥルフ神話TRPG',
    '立ち絵を描いていたら朝になっていた。後悔はしていない。',
    '【募集】来週末、ボイスで4時間ほどの短いシナリオを回します。初心者さん歓迎です。 #TRPG募集',
    '秘匿HOを読み終えた。これは……誰にも言えない。',
    'おつかれさまでした！',
    '探索者が宿の猫に名前をつけた。もう猫を事件に巻き込めない。',
    '雨の音だけを流して四時間。誰も途中で席を立たなかった。',
    'シナリオの犯人が、書いている途中で別人になりました。よくあることです。',
    '新しいダイス、かわいいけれど一しか出ない。 :natural_one:',
    '「本当に開けますか？」と三回聞きました。三回とも「はい」でした。',
    '来月の卓の予定を合わせるのが、いちばん難しい判定かもしれない。',
    '地図を描いた。描いた覚えのない部屋がひとつある。',
    '感想会で朝になった。本編よりも長い。',
  ],
  ko: [
    '세션 끝! 마지막 주사위가 굴러갈 때 다 같이 숨을 참았어요. #TRPG',
    '탐사자 시트를 다시 정리했다. 정신력이 왜 이렇게 낮지…',
    '이번 주말 세션 수호자 구합니다. 텍스트로 천천히 하실 분이면 좋겠어요.',
    '비 오는 날엔 역시 호러 시나리오.',
    '탐사자가 여관 고양이에게 이름을 지어 줬다. 이제 고양이는 건드릴 수 없다.',
    '새 주사위를 샀는데 1만 나와요. 반품되나요? :natural_one:',
    '지도를 다 그렸는데, 그린 기억이 없는 방이 하나 있다.',
    '오늘 세션은 복도 하나로 끝났습니다. 완벽했어요. #TRPG',
    '범인을 바꿨다. 플레이어들이 너무 빨리 맞혀서.',
    '금요일 저녁, 귤 한 봉지, 그리고 네 명의 탐사자.',
  ],
};

/** As other servers send them, by who wrote them: HTML in the dialect of their software. */
export const REMOTE_TEXTS: Readonly<Record<string, { language: string; contents: readonly string[] }>> = {
  inkwell: {
    language: 'en',
    contents: [
      '<p>New battle map: a drowned chapel, 40×60, with and without the water.</p><p>Free to use at your table, credit is nice. <a href="https://dice.example/tags/TRPG" class="mention hashtag" rel="tag">#<span>TRPG</span></a> <a href="https://dice.example/tags/maps" class="mention hashtag" rel="tag">#<span>maps</span></a></p>',
      '<p>Long read on why mysteries fail at the table: <a href="https://inkwell.example/essays/three-clues-are-not-enough" target="_blank" rel="nofollow noopener"><span class="invisible">https://</span><span class="ellipsis">inkwell.example/essays/three-c</span><span class="invisible">lues-are-not-enough</span></a></p>',
      '<p>Rolled a natural one on <em>sitting down</em>. :dragon_sad:</p>',
    ],
  },
  hinoki: {
    language: 'ja',
    contents: [
      '<p>週末の卓、無事に終わりました。<br>最後の扉を開けたのは、いちばん慎重な人でした。</p>',
      '<p>新しいシナリオのテストプレイ、あと一名募集しています。</p>',
    ],
  },
  quiet_keeper: { language: 'en', contents: ['<p>Four players, no phones, one candle. Good night.</p>', '<p>The notes are shorter every year.</p>'] },
  lanterne: {
    language: 'fr',
    contents: ['<p>Troisième séance : personne n’est mort, tout le monde est déçu.</p>', '<p>Le phare s’est rallumé. Nous, non.</p>'],
  },
  saebyeok: {
    language: 'ko',
    contents: ['<p>오늘의 낙서 &amp; 세션 메모. 다음엔 <em>꼭</em> 살아남자.</p>', '<p>비가 와서 예정에 없던 세션을 열었습니다.</p>'],
  },
  bot: {
    language: 'ja',
    contents: [
      '<p>来月のオンラインコンベンション、卓の募集がはじまりました！<br>KP・PLともにまだ空きがあります。</p><p><a href="https://taku.example/tags/クトゥルフ" class="mention hashtag" rel="tag">#<span>クトゥルフ</span></a></p>',
    ],
  },
};

/** About one scenario, filed by its hashtag. */
export const LIGHTHOUSE_TEXTS: readonly string[] = [
  'Does anybody have a spare set of handouts? Mine got wet. On purpose.',
  '第三次带了，这次他们把灯修好了。',
  '灯台の地図、印刷して机いっぱいに広げるのがおすすめです。',
  'Four players, five hours, one survivor and the dog.',
  '등대지기 역할은 누가 맡아야 할까요?',
  'If your table likes to split up, hide the second lantern.',
  '玩家问我：“信是谁寄的？”我笑了笑，没有说话。',
  'Played it blind last night. I have questions.',
  'BGMは波の音だけで十分。',
  'We stopped at the staircase. Part two on Sunday!',
  '求组队，周日晚上，已有 KP。',
  'The wireless scene works twice as well over a bad phone line.',
  'エンディングB、誰か見ましたか？',
  'Ran it for my parents. My mother is a menace.',
  '暴风雨的倒计时真的太好用了。',
  '다음 주에 한 번 더!',
  'Best prop so far: a real brass key in a glass of water.',
  '初めてのKPでしたが、なんとか朝まで灯りを守りました。',
  'Nobody trusts the doctor. Nobody ever trusts the doctor.',
  '复盘写好了，剧透都折叠起来了。',
  'How do you handle the ending with only two players?',
];

export const LONG_POST = `## What I learned from running the same scenario eleven times

The first time I read every room description aloud, and my players fell asleep in the second one. The second time I read none, and they walked past the letter that explains everything.

Somewhere around the fifth table I found what works for me:

1. One smell, one sound, one thing that is *wrong*.
2. If a clue matters, it is in three places.
3. When they are quiet, **wait**. They are not bored, they are thinking.

> "Is the light supposed to be on?" was the best question anybody asked, and it was not in my notes.

The eighth table burned the lighthouse down in the first ten minutes. We played on for four hours. I have kept their map, it hangs over my desk, and whenever I plan too much I look at it.

So: print the timeline, forget the rest, and bring something warm to drink. If you run it too, tell me how it ended for you. I promise not to say which ending I think is the right one.`;
