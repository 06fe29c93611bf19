import type { TagNames } from '@/contract/tag';

/** Tags by the name that scenarios carry, grouped under their dimensions. Some have no dimension, or lack a translation. */
export const TAGS: Readonly<Record<string, { dimension?: string; names: TagNames }>> = {
  现代: { dimension: '时代', names: { zh: '现代', en: 'Modern', ja: '現代', ko: '현대' } },
  民国: { dimension: '时代', names: { zh: '民国', en: 'Republican China', ja: '中華民国', ko: '중화민국' } },
  维多利亚时代: { dimension: '时代', names: { zh: '维多利亚时代', en: 'Victorian', ja: 'ヴィクトリア朝', ko: '빅토리아 시대' } },
  未来: { dimension: '时代', names: { zh: '未来', en: 'Future', ja: '未来', ko: '미래' } },
  日本: { dimension: '地域', names: { zh: '日本', en: 'Japan', ja: '日本', ko: '일본' } },
  中国: { dimension: '地域', names: { zh: '中国', en: 'China', ja: '中国', ko: '중국' } },
  孤岛: { dimension: '地域', names: { zh: '孤岛', en: 'Island', ja: '孤島', ko: '외딴섬' } },
  城市: { dimension: '形式', names: { zh: '城市', en: 'City', ja: 'シティ', ko: '시티' } },
  密室: { dimension: '形式', names: { zh: '密室', en: 'Closed room', ja: 'クローズド', ko: '클로즈드' } },
  秘密团: { dimension: '形式', names: { zh: '秘密团', en: 'Secret handouts', ja: '秘匿', ko: '비밀 핸드아웃' } },
  情感: { names: { zh: '情感', en: 'Emotional', ja: 'エモ', ko: '감성' } },
  恐怖: { names: { zh: '恐怖', en: 'Horror', ja: 'ホラー', ko: '공포' } },
  推理: { names: { zh: '推理', en: 'Mystery', ja: '推理' } },
  欢乐: { names: { zh: '欢乐', en: 'Comedy' } },
  新手向: { names: { zh: '新手向', en: 'Beginner-friendly', ja: '初心者向け', ko: '초보자용' } },
};
