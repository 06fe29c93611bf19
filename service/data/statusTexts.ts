/** What members write about an evening, by language. */
export const STATUS_TEXTS: Readonly<Record<string, readonly string[]>> = {
  zh: [
    '今晚的团结束了。最后一个骰子掷出大失败，全桌沉默了整整一分钟。',
    '#跑团 招两位 PL，周六晚八点，线上语音，新手也欢迎。',
    '重读了第一次带团时写的笔记，原来那时候连聆听检定都不会用……',
    '把《雾港》的时间表重新排了一遍，终于不用在桌上翻三十页了。 #COC',
    '想问问大家：**秘密团**的手记一般提前多久发给玩家？\n\n我现在是提前两天，但总有人开场前五分钟才打开。',
    '灯。',
  ],
  'zh-Hant': [
    '昨晚的劇本後勁太強，今天上班一直在想那盞燈。',
    '收到朋友手繪的角色立繪，感動到說不出話！ #TRPG',
    '第一次當 KP 順利結束，雖然地圖忘了存檔，大家還是玩得很開心。',
  ],
  en: [
    'Session nine. They finally opened the door I had described in session one.',
    'My players spent forty minutes interrogating a goose. The goose knows nothing. The goose has never known anything. #TRPG',
    'Looking for a scenario for two players and one very tired keeper. Anything under three hours?',
    'Prep tip: write the last scene first, then delete it.',
    "We lost the lighthouse keeper's dog tonight and I have never seen grown adults cry like that.",
    'Dice are just very small, very rude storytellers :d20:',
    'Ok.',
  ],
  ja: [
    '今夜の卓、最高でした。ラストの選択で全員が黙ってしまった瞬間が忘れられない。 #クトゥルフ神話TRPG',
    '立ち絵を描いていたら朝になっていた。後悔はしていない。',
    '【募集】来週末、ボイスで4時間ほどの短いシナリオを回します。初心者さん歓迎です。 #TRPG募集',
    '秘匿HOを読み終えた。これは……誰にも言えない。',
    'おつかれさまでした！',
  ],
  ko: [
    '세션 끝! 마지막 주사위가 굴러갈 때 다 같이 숨을 참았어요. #TRPG',
    '탐사자 시트를 다시 정리했다. 정신력이 왜 이렇게 낮지…',
    '이번 주말 세션 수호자 구합니다. 텍스트로 천천히 하실 분이면 좋겠어요.',
    '비 오는 날엔 역시 호러 시나리오.',
  ],
};

/** As other servers send them: HTML in the dialect of their software. */
export const REMOTE_TEXTS: readonly { language: string; content: string }[] = [
  {
    language: 'en',
    content:
      '<p>New battle map: a drowned chapel, 40×60, with and without the water.</p><p>Free to use at your table, credit is nice. <a href="https://dice.example/tags/TRPG" class="mention hashtag" rel="tag">#<span>TRPG</span></a> <a href="https://dice.example/tags/maps" class="mention hashtag" rel="tag">#<span>maps</span></a></p>',
  },
  {
    language: 'en',
    content:
      '<p>Long read on why mysteries fail at the table: <a href="https://inkwell.example/essays/three-clues-are-not-enough" target="_blank" rel="nofollow noopener"><span class="invisible">https://</span><span class="ellipsis">inkwell.example/essays/three-c</span><span class="invisible">lues-are-not-enough</span></a></p>',
  },
  {
    language: 'ja',
    content:
      '<p>来月のオンラインコンベンション、卓の募集がはじまりました！<br>KP・PLともにまだ空きがあります。</p><p><a href="https://taku.example/tags/クトゥルフ" class="mention hashtag" rel="tag">#<span>クトゥルフ</span></a></p>',
  },
  { language: 'ko', content: '<p>오늘의 낙서 &amp; 세션 메모. 다음엔 <em>꼭</em> 살아남자.</p>' },
  { language: 'fr', content: '<p>Troisième séance : personne n’est mort, tout le monde est déçu.</p>' },
  { language: 'en', content: '<p>Rolled a natural one on <em>sitting down</em>. :dragon_sad:</p>' },
];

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

/**
 * Short answers that name no scenario or person, so that each can stand under many different
 * posts. The languages are mixed in one flat list, unlike STATUS_TEXTS, which is keyed by
 * language. Whoever posts one has to work the language out from the text itself, as seedStatuses
 * does with languageIn for LIGHTHOUSE_TEXTS. A new entry should therefore be recognisable by its
 * own script: '求剧本名！' and 'わかります……' say enough by themselves, a lone emoji would not.
 */
export const REPLY_TEXTS: readonly string[] = [
  'Please tell me somebody wrote this down.',
  '哈哈哈哈哈哈，我们桌也是这样。',
  'わかります……',
  '다음에 저도 불러 주세요!',
  'How long did it take in the end?',
  '求剧本名！',
  'This. Every single time.',
  '最後の場面、鳥肌が立ちました。',
];

/**
 * A long Markdown post with a heading, a numbered list, emphasis and a quotation. The line breaks
 * inside the backticks are part of the text: the blank lines separate the paragraphs, and the
 * heading has to start right after the opening backtick. Don't indent the lines to match the code,
 * since four spaces at the start of a paragraph make it a code block in Markdown. A backtick or a
 * dollar sign followed by a brace would need a backslash. seedStatuses posts it as English, with
 * the language set by hand, so a translation has to change that as well.
 */
export const LONG_POST = `## What I learned from running the same scenario eleven times

The first time I read every room description aloud, and my players fell asleep in the second one. The second time I read none, and they walked past the letter that explains everything.

Somewhere around the fifth table I found what works for me:

1. One smell, one sound, one thing that is *wrong*.
2. If a clue matters, it is in three places.
3. When they are quiet, **wait**. They are not bored, they are thinking.

> "Is the light supposed to be on?" was the best question anybody asked, and it was not in my notes.

The eighth table burned the lighthouse down in the first ten minutes. We played on for four hours. I have kept their map, it hangs over my desk, and whenever I plan too much I look at it.

So: print the timeline, forget the rest, and bring something warm to drink. If you run it too, tell me how it ended for you. I promise not to say which ending I think is the right one.`;
