/*
 * Fills a new map with sample collections: four fixed ones for the reader, then one for each
 * member drawn. Both kinds go through the inner add, which takes its id, date and picture number
 * from the size of the map, so the order of the calls decides them. The map is returned, while the
 * favorites are written into the relation the caller passes in.
 */
import { createCollection, type Collection, type Collections } from './collections';
import type { Mod } from './mods';
import type { Relation } from './Relation';
import type { Sample } from './sample';
import { languageOf, sampleText } from './sampleTexts';
import { sampleAccount, type User } from './users';

const NAMES = {
  en: ['One-evening horrors', 'For two players', 'Run again someday', 'Maps I envy'],
  zh: ['一晚就能跑完', '新人友好', '哭到停不下来', '带过的团'],
  'zh-Hant': ['雨天的劇本', '想再跑一次', '適合四個人'],
  ja: ['週末に回したい', '初心者におすすめ', '泣けるシナリオ'],
  ko: ['하룻밤 시나리오', '입문용 모음', '다시 하고 싶은'],
};

/** The reader keeps several, one of them private; the newcomer has none. */
export function seedCollections(sample: Sample, users: Map<string, User>, mods: Map<string, Mod>, favorites: Relation): Collections {
  const members = [...users.values()].filter((user) => !user.deletedAt && user.username);
  const [lighthouse, ...others] = [...mods.values()];
  const collections: Collections = new Map();

  function add(user: User, name: string, count: number, given: Partial<Collection> = {}) {
    // The first scenario may join in front of count others, which is one too many, so slice cuts
    // the list back: for 3 it keeps the lighthouse and two others. For 0 nothing is left, whatever
    // was drawn.
    const chosen = [...(lighthouse && sample.chance(0.3) ? [lighthouse] : []), ...sample.some(others, count)];
    const collection = createCollection({
      _id: sample.id(collections.size + 1),
      userId: user._id,
      name,
      description: sample.chance(0.6) ? sampleText(sample, user, 'detail') : '',
      coverUrl: sample.chance(0.3) ? sample.picture('wide', collections.size + 1) : '',
      items: chosen.slice(0, count).map(({ _id }) => ({ targetName: 'Mod', targetId: _id })),
      createdAt: sample.daysAgo(collections.size * 7 + 0.4),
      ...given,
    });
    collections.set(collection._id, collection);
    if (collection.accessLevel === 'private') return;
    // The upper bound is itself drawn, which makes small numbers of fans commoner than large ones.
    // Private collections have returned before this and get none.
    for (const fan of sample.some(members, sample.number(0, sample.number(0, 40)))) favorites.add(fan._id, collection._id);
  }

  const reader = sampleAccount(users, 'reader');
  add(reader, 'Rainy evenings', 12, { isRecommended: true, description: 'Quiet, **slow** and a little damp.\n\n- tea\n- candles\n- no fights' });
  add(reader, 'Saved', 5, { isDefault: true });
  add(reader, 'Next in line', 3, { accessLevel: 'private', description: 'Nobody needs to know what I am preparing.' });
  add(reader, 'Still empty', 0);
  for (const writer of sample.some(members, 30)) {
    const name = sample.pick<string>(NAMES[languageOf(writer)]);
    add(writer, name, sample.pick([1, 3, 6, 9, 40]), { isRecommended: sample.chance(0.4) });
  }
  return collections;
}
