import type { GameSystemRef } from '@/contract/gameSystem';

/** What scenarios are written for. */
export const GAME_SYSTEMS: readonly GameSystemRef[] = [
  { id: 'coc', names: { zh: '克苏鲁的呼唤', en: 'Call of Cthulhu', ja: 'クトゥルフ神話TRPG', ko: '크툴루의 부름' } },
  { id: 'dnd', names: { zh: '龙与地下城', en: 'Dungeons & Dragons', ja: 'ダンジョンズ＆ドラゴンズ', ko: '던전 앤 드래곤' } },
  { id: 'insane', names: { zh: 'inSANe', en: 'inSANe', ja: 'インセイン', ko: '인세인' } },
  { id: 'shinobigami', names: { zh: '忍神', en: 'Shinobigami', ja: 'シノビガミ', ko: '시노비가미' } },
  { id: 'other', names: { zh: '其他', en: 'Other', ja: 'その他', ko: '기타' } },
];
