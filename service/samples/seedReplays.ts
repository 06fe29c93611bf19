/*
 * Generates 34 recorded videos and keys them by bvid rather than by _id. Titles and owners come
 * from two short lists used over and over, and the scenarios from the given map, whose first entry
 * is sure to have some.
 */
import type { Mod } from '../data/mods';
import type { Replay } from '../data/replays';
import type { Sample } from '../data/sample';

const TITLES = [
  '【跑团实况】灯塔之夜：没有人想下楼',
  '新人守秘人的第一次带团，骰子全程背叛',
  '【クトゥルフ神話TRPG】灯台守は振り返らない',
  '三个大成功之后，我们输了',
  '[Actual play] Four people and a goose walk into a storm',
  '【인세인】막차가 떠난 뒤',
  '慢速解说：一张手绘地图是怎么画出来的',
];

const OWNERS = ['骰子研究所', '旧校舎放送部', 'Second Lantern', '山月跑团'];

/** Recorded sessions by the id of their video; some belong to no scenario, some have many parts. */
export function seedReplays(sample: Sample, mods: Map<string, Mod>): Map<string, Replay> {
  const [first, ...others] = [...mods.values()];
  const replays = Array.from({ length: 34 }, (_, index): Replay => {
    // The index serves as the owner's identity too, so equal draws give the same number, name and
    // picture.
    const mid = sample.number(0, OWNERS.length - 1);
    const parts = sample.chance(0.4) ? sample.number(2, 14) : 1;
    // The first four belong to the first scenario; of the others about 15 percent have none.
    const mod = index < 4 ? first : sample.chance(0.85) ? sample.pick(others) : null;
    // Titles repeat after seven with a number: index 7 is the first title with #2. Squaring the
    // clicks keeps most counts low, up to 3600.
    return {
      _id: sample.id(index + 1),
      bvid: `BV1sample${String(index + 1).padStart(3, '0')}`,
      coverUrl: sample.picture('wide', index + 1),
      title:
        TITLES[index % TITLES.length]! +
        (index >= TITLES.length ? ` #${Math.floor(index / TITLES.length) + 1}` : ''),
      description: sample.chance(0.7) ? '全程剧透注意。\nBGM: harbour at night\n\n感谢大家来看！' : '',
      owner: { mid: 1000 + mid, name: OWNERS[mid], face: sample.picture('avatar', `owner-${mid}`) },
      pages: Array.from({ length: parts }, (__, part) => ({
        page: part + 1,
        part: parts > 1 ? `第${part + 1}夜` : '',
        duration: sample.number(900, 14_000),
      })),
      isRecommend: sample.chance(0.3),
      clickCount: sample.number(0, 60) ** 2,
      createdAt: sample.daysAgo(sample.number(1, 700)),
      modId: mod?._id ?? null,
    };
  });
  return new Map(replays.map((replay) => [replay.bvid, replay]));
}
