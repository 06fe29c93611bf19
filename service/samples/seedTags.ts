/*
 * Joins three lists into one map of tags keyed by their Chinese name: the dimensions, the common
 * tags and the two with a fixed count. Dimensions are tags themselves, marked as categories, and
 * other tags point to them by name. Position in the joined list sets the id, the cover and the
 * date of each.
 */
import type { TagNames } from '@/contract/tag';
import type { Sample } from '../data/sample';
import type { Tag } from '../data/tags';

/**
 * What a tag may be given by hand; seedTags fills in the rest. Only the names are required, and
 * they may lack a language.
 */
type Seed = { dimension?: string; alias?: string[]; description?: string; names: TagNames };

/**
 * The keys are what dimension refers to in TAGS. Both are plain strings, so the compiler does not
 * notice a misspelt one.
 */
const DIMENSIONS: Record<string, TagNames> = {
  时代: { zh: '时代', en: 'Era', ja: '時代', ko: '시대' },
  地域: { zh: '地域', en: 'Region', ja: '地域', ko: '지역' },
  形式: { zh: '形式', en: 'Form', ja: '形式', ko: '형식' },
  时长: { zh: '时长', en: 'Length', ja: '所要時間', ko: '소요 시간' },
};

/** Some have no dimension, or lack a translation. */
const TAGS: Record<string, Seed> = {
  现代: {
    dimension: '时代',
    alias: ['当代', 'モダン'],
    names: { zh: '现代', en: 'Modern', ja: '現代', ko: '현대' },
  },
  民国: { dimension: '时代', names: { zh: '民国', en: 'Republican China', ja: '中華民国', ko: '중화민국' } },
  维多利亚时代: {
    dimension: '时代',
    names: { zh: '维多利亚时代', en: 'Victorian', ja: 'ヴィクトリア朝', ko: '빅토리아 시대' },
  },
  中世纪: { dimension: '时代', names: { zh: '中世纪', en: 'Medieval', ja: '中世', ko: '중세' } },
  未来: { dimension: '时代', names: { zh: '未来', en: 'Future', ja: '未来', ko: '미래' } },
  日本: { dimension: '地域', names: { zh: '日本', en: 'Japan', ja: '日本', ko: '일본' } },
  中国: { dimension: '地域', names: { zh: '中国', en: 'China', ja: '中国', ko: '중국' } },
  英国: { dimension: '地域', names: { zh: '英国', en: 'Britain', ja: 'イギリス', ko: '영국' } },
  孤岛: {
    dimension: '地域',
    alias: ['暴风雪山庄'],
    names: { zh: '孤岛', en: 'Island', ja: '孤島', ko: '외딴섬' },
  },
  城市: { dimension: '形式', names: { zh: '城市', en: 'City', ja: 'シティ', ko: '시티' } },
  密室: { dimension: '形式', names: { zh: '密室', en: 'Closed room', ja: 'クローズド', ko: '클로즈드' } },
  秘密团: {
    dimension: '形式',
    alias: ['秘匿'],
    names: { zh: '秘密团', en: 'Secret handouts', ja: '秘匿', ko: '비밀 핸드아웃' },
  },
  短团: { dimension: '时长', names: { zh: '短团', en: 'One-shot', ja: '短時間', ko: '단편' } },
  长团: { dimension: '时长', names: { zh: '长团', en: 'Campaign', ja: 'キャンペーン', ko: '캠페인' } },
  情感: {
    description: '哭点因人而异，纸巾请自备。',
    names: { zh: '情感', en: 'Emotional', ja: 'エモ', ko: '감성' },
  },
  恐怖: {
    description: 'Keep the lights on, or do not.',
    names: { zh: '恐怖', en: 'Horror', ja: 'ホラー', ko: '공포' },
  },
  推理: { names: { zh: '推理', en: 'Mystery', ja: '推理' } },
  欢乐: { names: { zh: '欢乐', en: 'Comedy' } },
  战斗: { names: { zh: '战斗', en: 'Combat', ja: '戦闘', ko: '전투' } },
  校园: { names: { zh: '校园', en: 'School', ja: '学園', ko: '학교' } },
  海: { names: { zh: '海', en: 'Sea', ja: '海', ko: '바다' } },
  新手向: { names: { zh: '新手向', en: 'Beginner-friendly', ja: '初心者向け', ko: '초보자용' } },
};

/** What most scenarios are tagged with. */
export const COMMON_TAGS = Object.keys(TAGS);

/** Carried by ten and by nine scenarios of one system, on either side of what a page of its own takes. */
export const COUNTED_TAGS = [
  { name: '列车', count: 10, names: { zh: '列车', en: 'Train', ja: '列車', ko: '열차' } },
  { name: '马戏团', count: 9, names: { zh: '马戏团', en: 'Circus', ja: 'サーカス', ko: '서커스' } },
] as const;

/**
 * The count in COUNTED_TAGS is not carried over to the tag; here only the names matter.
 */
export function seedTags(sample: Sample): Map<string, Tag> {
  // New entries shift the id and date of all that follow, so a tag added to TAGS also moves 列车 and
  // 马戏团. Names must differ across the three lists, because the map keeps only the last of two
  // equal keys.
  const seeds: [string, Seed & { isCategory?: boolean }][] = [
    ...Object.entries(DIMENSIONS).map(([name, names]): [string, Seed & { isCategory: boolean }] => [
      name,
      { names, isCategory: true },
    ]),
    ...Object.entries(TAGS),
    ...COUNTED_TAGS.map(({ name, names }): [string, Seed] => [name, { names }]),
  ];
  return new Map(
    seeds.map(([name, { dimension, alias, description, names, isCategory }], index) => {
      // Each tag is a day newer than the one before: 时代 at index 0 is 1300 days old, 列车 at index
      // 26 is 1274. Both date fields hold the same Date object, so changing one in place would
      // change the other.
      const createdAt = sample.daysAgo(1300 - index);
      // What a seed leaves out becomes null, false or an empty list, so no field of the finished
      // tag is undefined.
      return [
        name,
        {
          id: sample.id(index + 1),
          name,
          names,
          coverUrl: sample.chance(0.4) ? sample.picture('wide', index) : null,
          description: description ?? null,
          dimension: dimension ?? null,
          isCategory: isCategory ?? false,
          alias: alias ?? [],
          createdAt,
          updatedAt: createdAt,
        },
      ];
    }),
  );
}
