import type { GameSystem } from '@/contract/gameSystem';

/** A system as it is stored; what depends on the scenarios is counted when somebody asks. */
type GameSystemRecord = Omit<GameSystem, 'modCount' | 'sampleCovers' | 'coverUrl'> & {
  /** How many of the sample's scenarios are written for it: a share, or a fixed number. */
  sampleShare: { of100: number } | { exactly: number };
};

/** What scenarios are written for. */
export const GAME_SYSTEMS: readonly GameSystemRecord[] = [
  {
    id: 'coc',
    names: { zh: '克苏鲁的呼唤', en: 'Call of Cthulhu', ja: 'クトゥルフ神話TRPG', ko: '크툴루의 부름' },
    parentId: 'brp',
    descriptions: {
      zh: '普通人调查不该存在之物。线索、理智与代价。',
      en: 'Ordinary people look into things that should not be. Clues, sanity and a price.',
      ja: '普通の人々が、あってはならないものを調べる。手がかりと正気と、その代償。',
      ko: '평범한 사람들이 존재해서는 안 될 것을 조사합니다.',
    },
    links: [
      { name: 'Official site', url: 'https://coc.example/' },
      { name: 'Wikipedia', url: 'https://en.wikipedia.org/wiki/Role-playing_game' },
      { name: '维基百科', url: 'https://zh.wikipedia.org/wiki/角色扮演游戏' },
      { name: 'X', url: 'https://x.com/coc_example' },
    ],
    featuredTags: ['现代', '密室', '秘密团', '新手向'],
    sampleShare: { of100: 44 },
  },
  {
    id: 'dnd',
    names: {
      zh: '龙与地下城',
      en: 'Dungeons & Dragons',
      ja: 'ダンジョンズ＆ドラゴンズ',
      ko: '던전 앤 드래곤',
    },
    parentId: null,
    descriptions: {
      zh: '剑、魔法与一支总在争吵的队伍。',
      en: 'Swords, spells and a party that never stops arguing.',
      ja: '剣と魔法と、いつも言い争っている一行。',
    },
    links: [
      { name: 'Buy it', url: 'https://rpgdownloads.example/dungeons' },
      { name: 'Official site', url: 'https://dnd.example/' },
      { name: 'All monsters', url: 'https://monsters.example/wiki/' },
    ],
    featuredTags: ['城市', '欢乐', '新手向'],
    sampleShare: { of100: 12 },
  },
  {
    id: 'insane',
    names: { zh: 'inSANe', en: 'inSANe', ja: 'インセイン', ko: '인세인' },
    parentId: null,
    descriptions: {
      zh: '每个人都有秘密。',
      en: 'Everybody at the table has a secret.',
      ja: '狂気と秘密のホラーRPG。',
    },
    links: [{ name: '公式サイト', url: 'https://insane.example/' }],
    featuredTags: ['恐怖', '秘密团'],
    sampleShare: { of100: 11 },
  },
  {
    id: 'shinobigami',
    names: { zh: '忍神', en: 'Shinobigami', ja: 'シノビガミ', ko: '시노비가미' },
    parentId: null,
    descriptions: { zh: '现代忍者的暗斗。', ja: '現代忍術バトルRPG。' },
    links: [{ name: '公式サイト', url: 'https://shinobigami.example/' }],
    featuredTags: ['现代', '情感'],
    sampleShare: { of100: 9 },
  },
  {
    id: 'sword-world',
    names: { zh: '剑之世界', en: 'Sword World', ja: 'ソード・ワールド', ko: '소드 월드' },
    parentId: null,
    descriptions: {
      ja: '冒険者の店から、今日も依頼がはじまる。',
      en: 'Every adventure begins at the adventurers’ inn.',
    },
    links: [],
    featuredTags: [],
    sampleShare: { of100: 5 },
  },
  {
    id: 'brp',
    names: {
      zh: '基本角色扮演',
      en: 'Basic Roleplaying',
      ja: 'ベーシック・ロールプレイング',
      ko: '베이직 롤플레잉',
    },
    parentId: null,
    descriptions: { en: 'Roll under your skill. Everything else is detail.' },
    links: [{ name: 'Rules', url: 'https://brp.example/srd' }],
    featuredTags: [],
    sampleShare: { of100: 4 },
  },
  {
    id: 'delta-green',
    names: { zh: '三角洲绿', en: 'Delta Green', ja: 'デルタグリーン', ko: '델타 그린' },
    parentId: 'brp',
    descriptions: { en: 'The job is to make sure that nobody ever hears about it.' },
    links: [],
    featuredTags: ['现代'],
    sampleShare: { of100: 4 },
  },
  {
    id: 'one-page',
    names: { zh: '单页规则', en: 'One-page games', ja: '一枚ルール', ko: '한 장 규칙' },
    parentId: null,
    descriptions: { zh: '规则只有一页，故事不止。', en: 'The rules fit on one page. The evening does not.' },
    links: [],
    featuredTags: ['欢乐'],
    sampleShare: { of100: 3 },
  },
  {
    id: 'paranoia',
    names: { zh: '妄想症', en: 'Paranoia', ja: 'パラノイア', ko: '파라노이아' },
    parentId: null,
    descriptions: { en: 'Trust the computer.' },
    links: [],
    featuredTags: [],
    // Just enough for a page of its own; the next one just misses it.
    sampleShare: { exactly: 10 },
  },
  {
    id: 'ryuutama',
    names: { zh: '龙骰物语', en: 'Ryuutama', ja: 'りゅうたま', ko: '류타마' },
    parentId: null,
    descriptions: { ja: 'ほのぼの旅物語。' },
    links: [],
    featuredTags: [],
    sampleShare: { exactly: 9 },
  },
  {
    id: 'other',
    names: { zh: '其他', en: 'Other', ja: 'その他', ko: '기타' },
    parentId: null,
    descriptions: {},
    links: [],
    featuredTags: [],
    sampleShare: { of100: 8 },
  },
];

export function gameSystemOf(id: string): GameSystemRecord {
  const system = GAME_SYSTEMS.find((candidate) => candidate.id === id);
  if (!system) throw new Error(`no game system ${id}`);
  return system;
}
