/*
 * Fills shelves of scenarios for the members and records who likes them. The reader gets four
 * fixed shelves that cover the special cases, then 30 drawn members get one each, named in their
 * own language. Both go through the same inner function, which picks the scenarios, stores the
 * collection and adds its fans to the favorites passed in. The favorites are therefore a second
 * result, beside the returned map.
 */
import { createCollection, type Collection, type Collections } from '../data/collections';
import type { Mod } from '../data/mods';
import type { Relation } from '../data/Relation';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { languageOf, speaks } from './sampleTexts';
import type { TextLanguage } from './sentences';
import { sampleAccount, settledMembers } from './seedUsers';

/** Name and description. */
const SHELVES: Record<TextLanguage, readonly (readonly [string, string])[]> = {
  en: [
    ['One-evening horrors', 'Four hours, one ending, no homework.'],
    ['Rainy Sundays', 'A pot of tea, a friend, and no hurry.'],
    ['Run again someday', ''],
    ['Maps I envy', 'I would frame every single one.'],
  ],
  zh: [
    ['一晚就能跑完', '下班后开团，睡前收工。'],
    ['新人友好', '第一次带团也不慌。'],
    ['哭到停不下来', '请自备纸巾。'],
    ['带过的团', ''],
  ],
  'zh-Hant': [
    ['雨天的劇本', '窗外下雨的時候，最適合翻開。'],
    ['想再跑一次', ''],
    ['朋友推薦的', '聽他們說了三年，終於開了。'],
  ],
  ja: [
    ['週末に回したい', '予定が合えば、声をかけてください。'],
    ['初心者におすすめ', '初めてのKPでも安心して回せるものを。'],
    ['泣けるシナリオ', ''],
  ],
  ko: [
    ['하룻밤 시나리오', '저녁 먹고 시작해서 자정 전에 끝나요.'],
    ['입문용 모음', ''],
    ['다시 하고 싶은', '결말을 알아도 또 하고 싶은 것들.'],
  ],
};

/** The reader keeps several, one of them private; the newcomer has none. */
export function seedCollections(
  sample: Sample,
  users: Map<string, User>,
  mods: Map<string, Mod>,
  favorites: Relation,
): Collections {
  const members = settledMembers(users);
  // The first scenario of the map is set apart, so that it can turn up on many shelves.
  const [lighthouse, ...others] = [...mods.values()];
  const collections: Collections = new Map();

  function add(user: User, name: string, count: number, given: Partial<Collection> = {}) {
    const known = others.filter(({ languages }) => speaks(user, languages));
    // The first scenario skips the language check and comes on top of the count, so the list may
    // be one too long. The slice below cuts it back: with a count of 0 the shelf stays empty even
    // if that scenario was drawn.
    const chosen = [...(lighthouse && sample.chance(0.3) ? [lighthouse] : []), ...sample.some(known, count)];
    // What the caller gives is spread last and so wins over the values set here.
    const collection = createCollection({
      _id: sample.id(collections.size + 1),
      userId: user._id,
      name,
      coverUrl: sample.chance(0.3) ? sample.picture('wide', collections.size + 1) : '',
      items: chosen.slice(0, count).map(({ _id }) => ({ targetName: 'Mod', targetId: _id })),
      createdAt: sample.daysAgo(collections.size * 7 + 0.4),
      ...given,
    });
    collections.set(collection._id, collection);
    // Nobody else can see a private shelf, so it gets no fans.
    if (collection.accessLevel === 'private') return;
    // Drawing the upper bound at random too makes small numbers of fans far more likely than 40.
    for (const fan of sample.some(members, sample.number(0, sample.number(0, 40)))) {
      favorites.add(fan._id, collection._id);
    }
  }

  const reader = sampleAccount(users, 'reader');
  add(reader, 'Rainy evenings', 12, {
    isRecommended: true,
    description: 'Quiet, **slow** and a little damp.\n\n- tea\n- candles\n- no fights',
  });
  add(reader, 'Saved', 5, { isDefault: true });
  add(reader, 'Next in line', 3, {
    accessLevel: 'private',
    description: 'Nobody needs to know what I am preparing.',
  });
  add(reader, 'Still empty', 0);
  for (const writer of sample.some(members, 30)) {
    const [name, description] = sample.pick(SHELVES[languageOf(writer)]);
    add(writer, name, sample.pick([1, 3, 6, 9, 40]), { description, isRecommended: sample.chance(0.4) });
  }
  return collections;
}
