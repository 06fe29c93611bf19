/*
 * Makes up titles and descriptions for sample scenarios in Chinese, English, Japanese and Korean
 * from lists of ready phrases. A title and its lead come from one draw of a place and a thing, and
 * the lead can then be handed to the function that writes the description, so that the text takes
 * up what the title promised. That function yields either two short paragraphs or a long text of
 * headed sections. Both take their choices from the sample they are given and keep nothing between
 * calls, so a caller has to carry the lead from one to the other itself.
 */
import type { Sample } from '../data/sample';

/**
 * A template may leave out an argument it has no use for: `Nobody Leaves the ${place}` is written
 * with one parameter and still fits this type, because TypeScript accepts a function with fewer
 * parameters than asked for.
 */
type Line = (place: string, thing: string) => string;

/**
 * The lists need not be equally long from one language to the next: Chinese has fifteen places and
 * Korean thirteen. Entries at the same position are not translations of each other, so an index
 * must not be carried from one language to another.
 */
interface Texts {
  /**
   * Bare nouns without an article, because the English templates bring their own "the". Korean
   * templates attach only endings that stay the same after a vowel or a consonant, such as 의 and
   * 에서, so that a new place fits without changes.
   */
  places: readonly string[];
  /**
   * Also without an article: "Last Guest" becomes "The Last Guest of the Harbour". An entry has to
   * make sense in each title and lead of its language, since any place can meet any thing.
   */
  things: readonly string[];
  /**
   * Titles can repeat. One that ignores the thing, such as "Midnight at the Canal", comes out the
   * same for all fifteen English things, and nothing here keeps a list of those already given out.
   */
  titles: readonly Line[];
  /** How a description begins that belongs to such a title. */
  leads: readonly Line[];
  /**
   * Complete sentences with their own closing punctuation, for they are set directly behind a lead
   * or stand first when there is none. They name neither the drawn place nor the drawn thing, so
   * any of them can follow any lead.
   */
  openings: readonly string[];
  /**
   * Used in both forms of the description: as a second paragraph in the short one, and on the same
   * line as the opening in the long one. Each therefore has to read well alone and as a
   * continuation.
   */
  hooks: readonly string[];
  /**
   * The chapter heading is a function because the number stands in a different spot in each
   * language: 3 gives "第3幕", "Act 3", "第3章" or "3막".
   */
  headings: { facts: string; warnings: string; spoiler: string; chapter(n: number): string };
  /**
   * Written without a bullet, which is added when the list is put together. The long description
   * asks for four, and Korean has exactly four, so there the choice can vary less than in the
   * other languages with five.
   */
  facts: readonly string[];
  /**
   * Fragments rather than sentences, since they end up as bullets under their heading. Three are
   * asked for at a time.
   */
  warnings: readonly string[];
  /**
   * The same few paragraphs serve the spoiler section and the chapters, so a text with twelve
   * chapters repeats them many times over. A scene must therefore not depend on what came before
   * it.
   */
  scenes: readonly string[];
  /**
   * Pairs by position: the name first, the description second. The labels exist for the type
   * checker and editors, and at run time an entry is a plain array. The Japanese names carry their
   * number in themselves, "HO1" to "HO4", so moving an entry there means renumbering it.
   */
  handouts: readonly (readonly [name: string, description: string])[];
  /** Authors without an account. */
  authors: readonly string[];
  /**
   * A role in plain words of the language. Chinese says "map" where the other three speak of
   * playtesting, so these are not translations of one another.
   */
  role: string;
  /**
   * The four versions grant the same: playing and streaming are free, translators ask first, and
   * selling is ruled out. A change to one belongs in the others too.
   */
  terms: string;
  soundtrack: string;
}

/** What scenarios are put together from, by the language they were written in. */
export const MOD_TEXTS = {
  zh: {
    places: ['雾港', '旧书店', '无人车站', '雪原', '第七病栋', '海底', '钟楼', '深巷', '盐湖', '戏台', '白塔', '渡口', '纸扎铺', '防空洞', '老电影院'],
    things: ['来信', '回声', '晚宴', '第十三把椅子', '告别式', '借书人', '灯', '谎言', '末班车', '摇篮曲', '镜子', '守夜人', '猫', '遗嘱', '雨季'],
    titles: [
      (place, thing) => `${place}的${thing}`,
      (place, thing) => `${thing}不在${place}`,
      (place) => `${place}今夜停电`,
      (_, thing) => `关于${thing}的三种说法`,
      (place, thing) => `${place}·${thing}`,
    ],
    leads: [
      (place, thing) => `一切从${place}开始，又因为${thing}结束。`,
      (place, thing) => `去过${place}的人都听说过${thing}，回来的人却一个字也不肯说。`,
      (place, thing) => `天亮之前，你们必须查清${place}和${thing}之间的关系。`,
      (place, thing) => `${place}少了一个人，只留下${thing}。`,
    ],
    openings: [
      '一封没有寄件人的信，把你们带到了这里。',
      '葬礼结束后，死者打来了电话。',
      '停电的第三个晚上，街上只剩下你们还醒着。',
      '镇上的人都说那条船沉了。可是今天早上，它靠岸了。',
      '你们合租的房子多出了一个房间，里面的人说他才是原来的租客。',
      '戏班子的锣鼓一响，台下坐着的就不全是活人。',
      '电梯停在了不存在的楼层，门外有人在等你们。',
      '你们在旧货市场买到一台相机，里面的照片拍的都是明天。',
      '大雪封山，客栈里多出一位谁也不认识的客人。',
      '邻居早就搬走了，却每晚都有人替他们收信。',
    ],
    hooks: [
      '剧本包含三张手绘地图和一份时间表，适合两次短团。',
      '推荐技能：侦查、图书馆使用、聆听。有后日谈。',
      '含有家庭暴力与溺水描写，请带团人事先说明。',
      '写给喜欢慢慢聊天的桌子，全程只有一场可以避免的战斗。',
      '不用准备，拿起就能带；附四张可以打印的手札。',
      '结局由玩家投票决定，没有标准答案。',
    ],
    headings: { facts: '基本信息', warnings: '注意事项', spoiler: '守秘人须知（含剧透）', chapter: (n) => `第${n}幕` },
    facts: ['人数：建议三人', '时长：文字团 8 小时，语音团 4 小时', '难度：★★☆☆☆', '地点：架空小镇，可替换', '推荐职业：记者、医生、学生'],
    warnings: ['封闭空间', '轻微血腥', '对亲人去世的描写', '可能出现 PVP', '含有蜘蛛'],
    scenes: [
      '雨从傍晚开始下，镇公所的钟却停在正午。值班的老人把钥匙推过柜台，说他等这一天等了二十年。调查员可以在档案室里找到缺了一页的登记簿，也可以先去码头，听渔夫们争论昨晚的灯光是什么颜色。',
      '二楼走廊尽头的门上贴着封条，封条的日期是明天。屋里没有灰尘，桌上的茶还冒着热气。若有人坐下来喝完它，就会想起一件从未发生过的事。',
      '这一幕没有固定的顺序。把线索卡摊在桌上，让玩家自己决定相信谁。无论他们选择哪条路，守夜人都会在天亮前敲三次门。',
    ],
    handouts: [
      ['记者', '你收到过一张照片，照片里的人是十年后的你。'],
      ['医生', '死亡证明是你签的。你没有见过遗体。'],
      ['归乡者', '你已经离开小镇很久，却没有人记得你离开过。'],
      ['守灯人', '只有你知道那盏灯为什么不能熄灭。'],
    ],
    authors: ['灰塔工作室', '沉船打捞队', '半间书房', '鹿野'],
    role: '地图',
    terms: '可以自由带团和直播。翻译请先联系作者，禁止贩卖。',
    soundtrack: '配乐歌单',
  },
  en: {
    places: ['Harbour', 'Orchard', 'Ninth Floor', 'Salt Road', 'Winter Fair', 'Observatory', 'Canal', 'Drowned Chapel', 'Night Train', 'Greenhouse', 'Border Inn', 'Old Mill', 'Quarry', 'Ferry', 'Attic'],
    things: ['Last Guest', 'Inheritance', 'Long Silence', 'Borrowed Name', 'Third Bell', 'Quiet War', 'Missing Hour', 'Promise', 'Lamplighter', 'Understudy', 'Tide', 'Witness', 'Second Funeral', 'Honest Thief', 'Understair King'],
    titles: [
      (place, thing) => `The ${thing} of the ${place}`,
      (place) => `Nobody Leaves the ${place}`,
      (place, thing) => `What the ${thing} Left at the ${place}`,
      (place, thing) => `${place}, or The ${thing}`,
      (place) => `Midnight at the ${place}`,
    ],
    leads: [
      (place, thing) => `Everything that went wrong at the ${place} began with the ${thing}.`,
      (place, thing) => `Nobody has been to the ${place} since the night of the ${thing}.`,
      (place, thing) => `You have until dawn to find out what ties the ${thing} to the ${place}.`,
      (place, thing) => `There is a song about the ${thing}. At the ${place} they stop singing before the last verse.`,
    ],
    openings: [
      'Every year the town votes on who to forget. This year the ballot has your names on it.',
      'The island has no harbour, and yet the ferry stopped. Nobody else got off.',
      'You were hired to catalogue the estate, not to meet the heirs.',
      'The train is four minutes late, as it has been every day since the accident. Today it is on time.',
      'A dragon has filed a complaint about you. It is, annoyingly, a fair one.',
      'Somebody has been leaving flowers on a grave that will not be dug until Friday.',
      'The lift stops at a floor that the building does not have.',
      'You bought a camera at the flea market. Every picture on the film is from tomorrow.',
      'The pass is snowed in, and the inn has one guest more than it has beds.',
      'The choir rehearses on Thursdays. On Friday you learn that there is no choir.',
    ],
    hooks: [
      'A slow investigation for one evening, with six pages of handouts and a map to draw on.',
      'Runs well without preparation. Contains body horror and one very stubborn goose.',
      'Written for players who like to talk; there is a single fight, and it can be avoided.',
      'Three acts, two endings, and a soundtrack list at the back.',
      'Ready to run as it is, with four handouts to print.',
      'The players vote on the ending, and there is no right answer.',
    ],
    headings: { facts: 'At a glance', warnings: 'Content warnings', spoiler: 'For the keeper (spoilers)', chapter: (n) => `Act ${n}` },
    facts: ['Players: three work best', 'Length: one evening of four hours', 'Preparation: half an hour', 'Setting: 1920s coast, easy to move', 'Pre-generated characters included'],
    warnings: ['confined spaces', 'loss of a relative', 'mild gore', 'player against player, if they want it', 'spiders (can be swapped for moths)'],
    scenes: [
      'The rain sets in at dusk, but the clock of the town hall stands at noon. The old man at the desk pushes a key across to you and says that he has waited twenty years to be rid of it. The register in the archive lacks a page; the fishermen at the quay disagree about the colour of last night’s light.',
      'The door at the end of the corridor is sealed, and the seal is dated tomorrow. There is no dust inside, and the tea on the table is still hot. Whoever sits down and drinks it remembers something that never happened.',
      'This act has no fixed order. Lay the clue cards on the table and let the players decide whom to trust. Whichever way they choose, the night watchman knocks three times before dawn.',
    ],
    handouts: [
      ['The Journalist', 'Somebody sent you a photograph. You are in it, ten years older.'],
      ['The Doctor', 'You signed the death certificate. You never saw the body.'],
      ['The One Who Came Back', 'You left this town long ago. Nobody here remembers you leaving.'],
      ['The Keeper’s Child', 'You alone know why the lamp must not go out.'],
    ],
    authors: ['Marrow & Finch', 'L. Ashdown', 'Second Lantern Press', 'The Damp Cellar'],
    role: 'Playtesting',
    terms: 'Free to play and to stream. Ask before you translate it, and never sell it.',
    soundtrack: 'Soundtrack',
  },
  ja: {
    places: ['海辺の教室', '終着駅', '硝子の庭', '星見台', '水底', '横丁', '雪の宿', '廃線', '祭りの森', '屋上', '白い部屋', '月見坂', '古書店', '渡り廊下', '灯台下'],
    things: ['約束', '忘れもの', '葬列', '観測者', '手紙', '嘘つき', '子守唄', '標本', '影法師', '晩餐', '帰り道', 'かくれんぼ', '幽霊', '猫', '遺失物係'],
    titles: [
      (place, thing) => `${place}の${thing}`,
      (place, thing) => `${thing}は${place}で眠る`,
      (place) => `さよなら、${place}`,
      (place, thing) => `${place}で${thing}をさがして`,
      (place, thing) => `${place}、あるいは${thing}`,
    ],
    leads: [
      (place, thing) => `すべては${place}で始まり、${thing}で終わる。`,
      (place, thing) => `${place}にまつわる噂は多いのに、${thing}の話だけは誰もしたがらない。`,
      (place, thing) => `夜明けまでに、${place}と${thing}のつながりを解き明かすこと。依頼はそれだけだった。`,
      (place, thing) => `${place}で一人が消え、あとには${thing}だけが残された。`,
    ],
    openings: [
      '目が覚めると、あなたたちは見知らぬ駅のホームに立っていた。',
      '十年前に埋めたタイムカプセルから、昨日の日付の手紙が出てきた。',
      'この街では、雨の日に名前を呼ばれても振り返ってはいけない。',
      '転校生の席には、もう三年も花が飾られている。',
      '宿の女将は言った。「お連れ様は、昨夜のうちにお発ちになりましたよ」',
      '深夜二時の冷蔵庫から、波の音がする。',
      'エレベーターは、この建物にはない階で止まった。',
      '蚤の市で買ったカメラのフィルムには、明日の写真ばかりが写っていた。',
      '峠は雪で閉ざされ、宿の客がいつの間にか一人増えている。',
      '隣は空き家のはずなのに、郵便は毎晩きちんと片づいている。',
    ],
    hooks: [
      '所要時間：ボイスで4〜5時間。秘匿HOあり、継続探索者も歓迎です。',
      '推奨技能は目星と聞き耳。ロスト率は低め、後味は選択しだい。',
      '初めてのKPでも回しやすいよう、描写例を多めに入れています。',
      'うちよそ歓迎。エンディングは三種類あります。',
      '事前の準備はほぼ不要。印刷用のハンドアウトが四枚つきます。',
      '結末はプレイヤーの投票で決まります。正解はありません。',
    ],
    headings: { facts: 'シナリオ概要', warnings: '注意事項', spoiler: 'KP向け情報（ネタバレ）', chapter: (n) => `第${n}章` },
    facts: ['人数：2〜4人', '所要時間：テキスト8時間、ボイス4時間', 'ロスト率：低', '舞台：現代日本、改変可', '推奨技能：目星、聞き耳、図書館'],
    warnings: ['閉所の描写', '身近な人の死', '軽度の流血表現', 'PvPの可能性あり', '虫の描写'],
    scenes: [
      '夕方から降りだした雨のなか、役場の時計だけが正午で止まっている。宿直の老人は鍵を差し出し、二十年待ったと言った。資料室の名簿は一枚だけ破り取られ、港の漁師たちは昨夜の光の色をめぐって言い争っている。',
      '廊下の突き当たりの扉には封印が貼られ、その日付は明日になっている。部屋に埃はなく、卓上の茶はまだ温かい。飲み干した者は、起こらなかったはずの出来事を思い出す。',
      'この章に決まった順番はない。手がかりを机に並べ、誰を信じるかは探索者に委ねること。どの道を選んでも、夜警は夜明けまでに三度だけ扉を叩く。',
    ],
    handouts: [
      ['HO1 記者', 'あなたのもとに一枚の写真が届いた。写っているのは十年後のあなただ。'],
      ['HO2 医師', '死亡診断書に署名したのはあなただ。遺体は見ていない。'],
      ['HO3 帰郷者', 'あなたは町を出た。だが誰もそれを覚えていない。'],
      ['HO4 灯守', 'あの灯を消してはならない理由を、あなただけが知っている。'],
    ],
    authors: ['白石堂', 'ねこのて卓', '鹿角文庫'],
    role: 'テストプレイ',
    terms: '卓での使用と配信は自由です。翻訳は事前にご相談ください。販売はご遠慮ください。',
    soundtrack: 'BGMリスト',
  },
  ko: {
    places: ['안개 항구', '종점', '유리 온실', '폐교', '겨울 별장', '오래된 극장', '달의 뒷면', '소금 창고', '골목 끝', '비 오는 서점', '지하 3층', '하숙집', '옥상'],
    things: ['편지', '약속', '마지막 손님', '거짓말', '자장가', '목격자', '장례식', '그림자', '만찬', '유언', '숨바꼭질', '귀갓길', '고양이'],
    titles: [
      (place, thing) => `${place}의 ${thing}`,
      (place) => `${place}에는 아무도 없다`,
      (place, thing) => `${place}의 ${thing}에 대하여`,
      (place, thing) => `${place}, 그리고 ${thing}`,
    ],
    leads: [
      (place, thing) => `모든 일은 ${place}에서 시작되었다. 남은 것은 ${thing}뿐이다.`,
      (place, thing) => `${place}에 다녀온 사람은 많지만, ${thing} 이야기만은 아무도 꺼내지 않는다.`,
      (place, thing) => `의뢰는 하나. ${place}에 떠도는 ${thing} 소문을 새벽까지 밝혀낼 것.`,
    ],
    openings: [
      '장례식이 끝난 밤, 고인에게서 메시지가 도착했다.',
      '이 마을에는 열세 번째 달이 있다.',
      '옆집은 십 년째 비어 있다. 그런데 오늘 아침, 이사 떡이 왔다.',
      '막차를 놓친 사람만 탈 수 있는 열차가 있다고 한다.',
      '엘리베이터가 이 건물에 없는 층에서 멈췄다.',
      '벼룩시장에서 산 카메라 속 사진은 모두 내일 찍힌 것이었다.',
      '고갯길은 눈으로 막혔고, 여관에는 손님이 한 명 늘어 있다.',
    ],
    hooks: [
      '텍스트 세션 기준 6시간. 비밀 핸드아웃이 있습니다.',
      '추천 기능: 관찰, 듣기. 초보 수호자도 쉽게 진행할 수 있어요.',
      '전투는 한 번뿐이고, 피할 수 있습니다.',
      '준비 없이 바로 진행할 수 있고, 인쇄용 핸드아웃 네 장이 들어 있어요.',
      '결말은 플레이어의 투표로 정해집니다. 정답은 없어요.',
    ],
    headings: { facts: '개요', warnings: '주의 사항', spoiler: '수호자용 정보 (스포일러)', chapter: (n) => `${n}막` },
    facts: ['인원: 2~4명', '플레이 시간: 음성 4시간', '난이도: 쉬움', '배경: 현대 한국, 개변 가능'],
    warnings: ['폐쇄된 공간', '가까운 사람의 죽음', '약한 유혈 묘사'],
    scenes: [
      '저녁부터 비가 내리기 시작했지만 마을 회관의 시계는 정오에 멈춰 있다. 당직 노인은 열쇠를 내밀며 이십 년을 기다렸다고 말한다. 기록실의 명부는 한 장이 찢겨 있고, 부두의 어부들은 어젯밤 불빛의 색을 두고 다툰다.',
      '복도 끝 문에는 봉인이 붙어 있고, 날짜는 내일이다. 방 안에는 먼지가 없고 탁자 위의 차는 아직 따뜻하다.',
    ],
    handouts: [
      ['기자', '누군가 사진을 보냈다. 사진 속 사람은 십 년 뒤의 당신이다.'],
      ['의사', '사망 진단서에 서명한 사람은 당신이다. 시신은 보지 못했다.'],
      ['돌아온 사람', '당신은 마을을 떠났다. 그러나 아무도 그것을 기억하지 못한다.'],
    ],
    authors: ['구름서재', '월요일의 수호자', '열두 번째 방'],
    role: '테스트 플레이',
    terms: '세션과 방송에 자유롭게 쓰실 수 있습니다. 번역은 먼저 문의해 주시고, 판매는 삼가 주세요.',
    soundtrack: '배경 음악',
  },
} satisfies Record<string, Texts>;

/**
 * Comes out as the four literal keys because MOD_TEXTS is checked with `satisfies`. With a type
 * annotation of `Record<string, Texts>` instead, this would widen to `string` and a misspelt
 * language would compile.
 */
export type TextLanguage = keyof typeof MOD_TEXTS;
/**
 * The cast is needed because Object.keys is typed as returning `string[]`. The order is that of
 * the literal: zh, en, ja, ko.
 */
export const TEXT_LANGUAGES = Object.keys(MOD_TEXTS) as TextLanguage[];

/** A title, and the line with which its description begins. */
export function inventMod(sample: Sample, language: TextLanguage): { title: string; lead: string } {
  // The annotation lets the compiler see one common shape instead of four inferred ones. It also
  // makes each title callable with two arguments, including those written with one.
  const { places, things, titles, leads }: Texts = MOD_TEXTS[language];
  // Drawn once and shared by both lines below. Separate draws would let the description speak of
  // another place than the title.
  const [place, thing] = [sample.pick(places), sample.pick(things)];
  // The two templates are chosen independently. "Harbour" and "Witness" may give "Nobody Leaves
  // the Harbour" with "Everything that went wrong at the Harbour began with the Witness.", so the
  // lead names the thing even where the title drops it.
  return { title: sample.pick(titles)(place, thing), lead: sample.pick(leads)(place, thing) };
}

/** From two sentences to a text of many screens. People read it as it stands, so it has no Markdown. */
export function writeDescription(sample: Sample, language: TextLanguage, lead = ''): string {
  const { openings, hooks, headings, facts, warnings, scenes }: Texts = MOD_TEXTS[language];
  // Chinese and Japanese sentences follow each other without a space, as their full stop already
  // fills the width of a character. A further language falls into this group unless it is added to
  // the condition.
  const space = language === 'en' || language === 'ko' ? ' ' : '';
  // The filter drops an empty lead. Without it, an English text with no lead would begin with a
  // space.
  const opening = [lead, sample.pick(openings)].filter(Boolean).join(space);
  const hook = sample.pick(hooks);
  // The short form ends here, in about 55 of 100 cases. The shares further down apply to the
  // remaining 45, so chapters turn up in 0.45 × 0.15, or roughly 7 of 100 descriptions.
  if (sample.chance(0.55)) return `${opening}\n\n${hook}`;

  // One entry for each block of the finished text. Within a block a heading and its list are
  // parted by a single line break, between blocks there is an empty line.
  const parts = [
    `${opening}${space}${hook}`,
    `${headings.facts}\n${list(sample.some(facts, 4))}`,
    `${headings.warnings}\n${list(sample.some(warnings, 3))}`,
  ];
  if (sample.chance(0.5)) parts.push(`${headings.spoiler}\n${sample.pick(scenes)}`);
  // Decided apart from the spoiler section, so a text can have chapters without it, or it without
  // chapters.
  if (sample.chance(0.15)) {
    // The index starts at 0, hence the 1 added for the heading. Scenes are drawn afresh for each
    // chapter.
    const chapters = Array.from({ length: 12 }, (_, index) => `${headings.chapter(index + 1)}\n${sample.some(scenes, 3).join('\n\n')}`);
    // Spread into single entries, so that the join below sets an empty line between chapters too.
    // The longest text has 3 + 1 + 12 = 16 parts.
    parts.push(...chapters);
  }
  return parts.join('\n\n');
}

/**
 * Two items give "· a\n· b", and an empty list gives an empty string. Being a const below its
 * user, it exists only once the module has loaded, so writeDescription must not be called from
 * top-level code above it.
 */
const list = (items: string[]) => items.map((item) => `· ${item}`).join('\n');
