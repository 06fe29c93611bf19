import type { SUPPORTED_LANGUAGES } from '@/contract/translation';

export type TextLanguage = (typeof SUPPORTED_LANGUAGES)[number];
type Sentence = Readonly<Record<TextLanguage, string>>;

/** What members write in reviews, comments and topics, in every language, so that it can be translated too. */
export const SENTENCES = {
  praise: [
    {
      en: 'The last hour had our whole table holding its breath.',
      zh: '最后一小时，全桌人都屏住了呼吸。',
      'zh-Hant': '最後一小時，全桌人都屏住了呼吸。',
      ja: '最後の一時間は、卓の全員が息をのんでいました。',
      ko: '마지막 한 시간은 테이블 전원이 숨을 죽였다.',
    },
    {
      en: 'Every clue leads somewhere, and nobody was ever stuck.',
      zh: '每条线索都有去处，没有人卡关。',
      'zh-Hant': '每條線索都有去處，沒有人卡關。',
      ja: 'どの手がかりにも意味があり、誰も行き詰まりませんでした。',
      ko: '모든 단서가 어딘가로 이어져서 아무도 막히지 않았다.',
    },
    {
      en: 'The keeper of the inn is the best character we have met all year.',
      zh: '客栈老板是我们今年遇到的最好的角色。',
      'zh-Hant': '客棧老闆是我們今年遇到的最好的角色。',
      ja: '宿の主人は、今年出会ったなかで一番の登場人物です。',
      ko: '여관 주인은 올해 만난 인물 중 최고였다.',
    },
    {
      en: 'I cried, my character cried, and the dice cried.',
      zh: '我哭了，我的角色哭了，骰子也哭了。',
      'zh-Hant': '我哭了，我的角色哭了，骰子也哭了。',
      ja: '私も探索者もダイスも泣きました。',
      ko: '나도 울고 탐사자도 울고 주사위도 울었다.',
    },
    {
      en: 'A gentle first scenario that still has teeth.',
      zh: '适合入门，但绝不温吞。',
      'zh-Hant': '適合入門，但絕不溫吞。',
      ja: '初めての人に優しいのに、ちゃんと怖い。',
      ko: '입문용으로 부드럽지만 송곳니는 살아 있다.',
    },
    {
      en: 'The storm keeps time better than any clock.',
      zh: '暴风雨比任何时钟都准。',
      'zh-Hant': '暴風雨比任何時鐘都準。',
      ja: '嵐がどんな時計よりも正確に時を刻みます。',
      ko: '폭풍이 어떤 시계보다 정확하게 시간을 알려 준다.',
    },
    {
      en: 'We still quote the ferryman at every session.',
      zh: '我们每次跑团都会引用船夫的话。',
      'zh-Hant': '我們每次跑團都會引用船夫的話。',
      ja: '渡し守の台詞は、今でも毎回の合言葉です。',
      ko: '우리는 아직도 매번 뱃사공의 대사를 인용한다.',
    },
    {
      en: 'Ready to run after one read, and it shows how.',
      zh: '读一遍就能带，而且教你怎么带。',
      'zh-Hant': '讀一遍就能帶，而且教你怎麼帶。',
      ja: '一度読めば回せて、回し方まで教えてくれます。',
      ko: '한 번 읽으면 바로 돌릴 수 있고 방법까지 알려 준다.',
    },
    {
      en: 'The map alone is worth the evening.',
      zh: '光是那张地图就值得一个晚上。',
      'zh-Hant': '光是那張地圖就值得一個晚上。',
      ja: 'あの地図だけでも一晩の価値があります。',
      ko: '지도만으로도 하룻저녁의 가치가 있다.',
    },
    {
      en: 'Nobody wanted to go home afterwards.',
      zh: '结束后没有人想回家。',
      'zh-Hant': '結束後沒有人想回家。',
      ja: '終わったあと、誰も帰ろうとしませんでした。',
      ko: '끝나고 나서 아무도 집에 가려 하지 않았다.',
    },
  ],
  mixed: [
    {
      en: 'A good idea that needed one more evening in the oven.',
      zh: '点子很好，可惜还差一点火候。',
      'zh-Hant': '點子很好，可惜還差一點火候。',
      ja: '着想は良いのに、もう一晩寝かせてほしかった。',
      ko: '발상은 좋은데 하룻밤 더 익혔어야 했다.',
    },
    {
      en: 'The first half is wonderful; the second half explains itself to death.',
      zh: '前半段很精彩，后半段解释得太多。',
      'zh-Hant': '前半段很精彩，後半段解釋得太多。',
      ja: '前半は素晴らしい。後半は説明が多すぎます。',
      ko: '전반부는 훌륭한데 후반부는 설명이 너무 많다.',
    },
    {
      en: 'It depends a lot on who runs it.',
      zh: '体验很看带团的人。',
      'zh-Hant': '體驗很看帶團的人。',
      ja: '回す人しだいで印象が大きく変わります。',
      ko: '누가 진행하느냐에 따라 많이 달라진다.',
    },
    {
      en: 'Lovely people, thin mystery.',
      zh: '人物可爱，谜团单薄。',
      'zh-Hant': '人物可愛，謎團單薄。',
      ja: '人物は魅力的、謎は薄め。',
      ko: '인물은 사랑스럽고 수수께끼는 얇다.',
    },
    {
      en: 'Better as a short campaign than as a single evening.',
      zh: '比起单次短团，更适合做成小长团。',
      'zh-Hant': '比起單次短團，更適合做成小長團。',
      ja: '一晩よりも、短いキャンペーンに向いています。',
      ko: '하룻밤보다는 짧은 캠페인에 더 어울린다.',
    },
    {
      en: 'We changed the middle and kept the rest.',
      zh: '我们改了中段，其余照旧。',
      'zh-Hant': '我們改了中段，其餘照舊。',
      ja: '中盤だけ変えて、あとはそのまま遊びました。',
      ko: '중반만 바꾸고 나머지는 그대로 썼다.',
    },
  ],
  blame: [
    {
      en: 'We spent two hours looking for a key that was in the appendix.',
      zh: '我们花了两个小时找一把写在附录里的钥匙。',
      'zh-Hant': '我們花了兩個小時找一把寫在附錄裡的鑰匙。',
      ja: '付録に書いてある鍵を、二時間も探しました。',
      ko: '부록에 적힌 열쇠를 두 시간이나 찾았다.',
    },
    {
      en: 'Whatever we did, the ending stayed the same.',
      zh: '无论我们做什么，结局都一样。',
      'zh-Hant': '無論我們做什麼，結局都一樣。',
      ja: '何をしても結末は同じでした。',
      ko: '무엇을 해도 결말은 똑같았다.',
    },
    {
      en: 'Two of four players had nothing to do.',
      zh: '四个玩家里有两个无事可做。',
      'zh-Hant': '四個玩家裡有兩個無事可做。',
      ja: '四人のうち二人は、することがありませんでした。',
      ko: '네 명 중 두 명은 할 일이 없었다.',
    },
    {
      en: 'The villain talks, and talks, and talks.',
      zh: '反派一直在说话，说个没完。',
      'zh-Hant': '反派一直在說話，說個沒完。',
      ja: '黒幕がとにかくしゃべり続けます。',
      ko: '악당이 말하고, 말하고, 또 말한다.',
    },
    {
      en: 'Half of the handouts contradict the other half.',
      zh: '一半的手札和另一半互相矛盾。',
      'zh-Hant': '一半的手札和另一半互相矛盾。',
      ja: 'ハンドアウトの半分が、残り半分と矛盾しています。',
      ko: '핸드아웃 절반이 나머지 절반과 모순된다.',
    },
    {
      en: 'One failed roll, and the evening was over.',
      zh: '一次检定失败，整晚就结束了。',
      'zh-Hant': '一次檢定失敗，整晚就結束了。',
      ja: '一度の判定失敗で、その夜は終わりました。',
      ko: '판정 한 번 실패로 그날 밤이 끝났다.',
    },
  ],
  detail: [
    {
      en: 'We played by voice over two evenings.',
      zh: '我们用语音跑了两个晚上。',
      'zh-Hant': '我們用語音跑了兩個晚上。',
      ja: 'ボイスで二晩かけて遊びました。',
      ko: '음성으로 이틀 저녁 동안 진행했다.',
    },
    {
      en: 'The handouts are worth printing.',
      zh: '手札值得打印出来。',
      'zh-Hant': '手札值得列印出來。',
      ja: 'ハンドアウトは印刷する価値があります。',
      ko: '핸드아웃은 인쇄할 가치가 있다.',
    },
    {
      en: 'Prepare the map beforehand; you will need it.',
      zh: '请提前准备地图，一定用得上。',
      'zh-Hant': '請提前準備地圖，一定用得上。',
      ja: '地図は先に用意しておきましょう。必ず要ります。',
      ko: '지도는 미리 준비하자. 꼭 필요하다.',
    },
    {
      en: 'Talk about the content warnings before you start.',
      zh: '开始之前请先聊一聊内容提醒。',
      'zh-Hant': '開始之前請先聊一聊內容提醒。',
      ja: '始める前に、注意事項を確認してください。',
      ko: '시작하기 전에 주의 사항을 꼭 이야기하자.',
    },
    {
      en: 'Three players is the sweet spot.',
      zh: '三个玩家最合适。',
      'zh-Hant': '三個玩家最合適。',
      ja: '三人がちょうど良い人数です。',
      ko: '세 명이 가장 알맞다.',
    },
    {
      en: 'Four hours, with a break for soup.',
      zh: '四个小时，中间喝了碗汤。',
      'zh-Hant': '四個小時，中間喝了碗湯。',
      ja: '四時間、途中でスープ休憩あり。',
      ko: '네 시간, 중간에 수프 휴식 포함.',
    },
    {
      en: 'Nobody needs to know the rules beforehand.',
      zh: '不需要事先懂规则。',
      'zh-Hant': '不需要事先懂規則。',
      ja: 'ルールを知らなくても大丈夫です。',
      ko: '규칙을 미리 몰라도 된다.',
    },
    {
      en: 'We played it twice with different secrets.',
      zh: '我们换了秘密又跑了一次。',
      'zh-Hant': '我們換了秘密又跑了一次。',
      ja: '秘匿を替えて二回遊びました。',
      ko: '비밀을 바꿔서 두 번 플레이했다.',
    },
    {
      en: 'Bring a candle.',
      zh: '记得带一根蜡烛。',
      'zh-Hant': '記得帶一根蠟燭。',
      ja: 'ろうそくを一本、忘れずに。',
      ko: '양초를 하나 챙기자.',
    },
  ],
  spoiler: [
    {
      en: 'The lighthouse keeper has been dead since the first scene.',
      zh: '守塔人从第一幕起就已经死了。',
      'zh-Hant': '守塔人從第一幕起就已經死了。',
      ja: '灯台守は、最初の場面からもう死んでいます。',
      ko: '등대지기는 첫 장면부터 이미 죽어 있었다.',
    },
    {
      en: 'The letter was written by one of the players.',
      zh: '那封信是其中一位玩家写的。',
      'zh-Hant': '那封信是其中一位玩家寫的。',
      ja: '手紙を書いたのは、プレイヤーの一人です。',
      ko: '편지를 쓴 사람은 플레이어 중 하나다.',
    },
  ],
  answer: [
    {
      en: 'Exactly how it went at our table, too.',
      zh: '我们桌也是这样。',
      'zh-Hant': '我們桌也是這樣。',
      ja: 'うちの卓もまったく同じでした。',
      ko: '우리 테이블도 똑같았어요.',
    },
    {
      en: 'Which handout did you give out first?',
      zh: '你们先发了哪张手札？',
      'zh-Hant': '你們先發了哪張手札？',
      ja: 'どのハンドアウトを最初に渡しましたか？',
      ko: '어떤 핸드아웃을 먼저 나눠 주셨나요?',
    },
    {
      en: 'Thank you, now I want to run it this weekend.',
      zh: '谢谢，这周末我就想带。',
      'zh-Hant': '謝謝，這週末我就想帶。',
      ja: 'ありがとう、今週末に回したくなりました。',
      ko: '고마워요, 이번 주말에 돌려 보고 싶네요.',
    },
    {
      en: 'I disagree about the ending, but I see what you mean.',
      zh: '结局我不太同意，不过明白你的意思。',
      'zh-Hant': '結局我不太同意，不過明白你的意思。',
      ja: '結末については違う意見ですが、言いたいことは分かります。',
      ko: '결말에 대해서는 생각이 다르지만 무슨 말인지 알겠어요.',
    },
    {
      en: 'Ha! The goose again.',
      zh: '哈！又是那只鹅。',
      'zh-Hant': '哈！又是那隻鵝。',
      ja: 'またあのガチョウか！',
      ko: '하! 또 그 거위네요.',
    },
    {
      en: 'How long did it take you?',
      zh: '你们跑了多久？',
      'zh-Hant': '你們跑了多久？',
      ja: 'どのくらいかかりましたか？',
      ko: '얼마나 걸렸나요?',
    },
    {
      en: 'Our keeper did the voices. All of them.',
      zh: '我们的守秘人给每个角色都配了音。',
      'zh-Hant': '我們的守密人給每個角色都配了音。',
      ja: 'うちのKPは全員分の声をやりました。',
      ko: '우리 수호자는 모든 인물의 목소리를 연기했어요.',
    },
    {
      en: 'Save me a seat next time!',
      zh: '下次给我留个位置！',
      'zh-Hant': '下次給我留個位置！',
      ja: '次は席を取っておいて！',
      ko: '다음에는 제 자리도 남겨 주세요!',
    },
    {
      en: 'Noted. I will pack a second torch.',
      zh: '记下了，我会多带一支手电。',
      'zh-Hant': '記下了，我會多帶一支手電。',
      ja: '了解です、懐中電灯を二本持っていきます。',
      ko: '메모했어요. 손전등을 하나 더 챙길게요.',
    },
    {
      en: 'That scene again… I had just managed to forget it.',
      zh: '又是那一幕……我好不容易才忘掉。',
      'zh-Hant': '又是那一幕……我好不容易才忘掉。',
      ja: 'あの場面…せっかく忘れかけていたのに。',
      ko: '또 그 장면… 겨우 잊었는데.',
    },
  ],
} satisfies Record<string, readonly Sentence[]>;

const ALL: readonly Sentence[] = Object.values(SENTENCES).flat();

const MARKS: Record<TextLanguage, string> = {
  en: 'Translated into English:',
  zh: '中文翻译：',
  'zh-Hant': '中文翻譯：',
  ja: '日本語訳：',
  ko: '한국어 번역:',
};

/** A text whose every known sentence is in the wanted language; any other text is only marked as translated. */
export function translateText(text: string, language: TextLanguage): string {
  let translated = text;
  let isKnown = false;
  for (const sentence of ALL) {
    for (const original of Object.values(sentence)) {
      if (!translated.includes(original)) continue;
      isKnown = true;
      translated = translated.replaceAll(original, () => sentence[language]);
    }
  }
  return isKnown ? translated : `${MARKS[language]}\n\n${text}`;
}
