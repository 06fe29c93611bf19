/*
 * Creates nine sample scenarios with fixed titles and returns them as a list, without storing them
 * anywhere itself. The members have to exist beforehand, because three of them are looked up by
 * username and become editors and credited people. Ids follow from the position of a title in one
 * list, which lets an entry point to another that has not been built yet. Each entry starts from a
 * blank scenario and states only what differs, while some descriptions are drawn from the sample
 * and the others are written out.
 */
import type { ModLicense } from '@/contract/license';
import { blankMod, type Mod } from '../data/mods';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { writeDescription } from './modTexts';

/** Scenarios that people and tests look for by name, each with something that the others lack. */
export function seedNamedMods(sample: Sample, users: Map<string, User>): Mod[] {
  // Goes through the values and compares usernames, so callers need not know what the map is keyed
  // by. If two users shared a name, the one inserted first would be taken.
  const member = (username: string) => {
    const user = [...users.values()].find((candidate) => candidate.username === username);
    // Stops the seeding with the name in the message. Otherwise the failure would surface as a
    // less telling error when the id is read.
    if (!user) throw new Error(`no member ${username}`);
    return user._id;
  };
  // Resolved before any entry is built. These names are handles for this function: `keeper` is
  // credited as an author of "The Lighthouse", `editor` looks after six of the nine entries, and
  // each entry has at least one of the three among its editors.
  const [editor, keeper, reader] = [member('qingdeng'), member('player132'), member('mira')];
  // "The Lighthouse" stands at index 0 and gets number 1, "雾港来信" at index 5 gets number 6. A title
  // absent from the list gives -1 + 1 = 0, so two such titles would share a number. Add a new
  // title to the list first, and at its end, since inserting it earlier shifts the ids of those
  // behind it.
  const id = (title: string) => sample.id(TITLES.indexOf(title) + 1);
  // The title does double duty as the key for the id, so it has to match its entry in the list
  // character for character. A larger number of days means an older entry: 820 is the oldest here
  // and 60 the newest.
  const entry = (title: string, daysAgo: number, given: Partial<Mod>): Mod => {
    // Taken once and used for creation and release alike, so the two agree unless an entry gives
    // its own release date.
    const createdAt = sample.daysAgo(daysAgo);
    // The order of the spreads decides who wins: blank values first, then the shared ones, then
    // what the entry gives. "Blank Page" relies on this, as its explicit nulls replace the
    // original title and the release date set just before.
    return { ...blankMod(id(title), createdAt), title, originTitle: title, releaseDate: createdAt, ...given };
  };
  // Shorthand for the most frequent shape. Entries that are to show another one call
  // `sample.picture` themselves with 'wide' or 'square'.
  const cover = (name: string) => sample.picture('cover', name);

  // The entries are evaluated from top to bottom, and those that call writeDescription draw from
  // the sample as they go, so moving one changes the order of the draws. Two entries are merged
  // into others and cover both states: the first edition was merged 40 days ago, while the old
  // "雾港来信" has -4.5 days, a moment still ahead, and is not merged yet. Their targets are given by
  // title through `id`, which is why the second can name an entry that comes after it.
  return [
    entry('The Lighthouse', 820, {
      alias: 'Lighthouse, 灯塔, The Keeper’s Last Night',
      description: LIGHTHOUSE,
      localizations: {
        zh: { title: '灯塔', description: '四十年没有亮过的灯塔，昨夜回应了一个信号。' },
        ja: { title: '灯台', description: '四十年間消えていた灯台が、昨夜、信号に応えた。' },
      },
      coverUrl: cover('lighthouse'),
      imageUrls: [
        sample.picture('wide', 'lighthouse-1'),
        sample.picture('cover', 'lighthouse-2'),
        sample.picture('square', 'lighthouse-3'),
        sample.picture('banner', 'lighthouse-4'),
        sample.picture('wide', 'lighthouse-5'),
      ],
      languages: ['en', 'zh', 'ja'],
      tags: ['现代', '英国', '孤岛', '密室', '恐怖', '情感', '海', '短团'],
      gameSystemId: 'coc',
      playerNumber: [2, 4],
      credits: [
        { role: '$author', userId: keeper },
        { role: '$author', nickName: 'Marrow & Finch' },
        { role: '$illustrator', userId: reader },
        { role: '$translator', nickName: '白石堂' },
        { role: 'Foghorn recordings', nickName: 'L. Ashdown' },
      ],
      editorIds: [keeper],
      license: { ...NO_LICENSE, key: 'cc-by-nc', version: '4.0', streaming: 'allowed' },
      relatedLinks: [
        { name: 'Soundtrack for the night', url: 'https://music.example/lighthouse' },
        { name: 'A map to print', url: 'https://maps.example/lighthouse' },
      ],
      files: [
        {
          name: 'The Lighthouse.pdf',
          size: 6_204_118,
          url: sample.file('lighthouse/The Lighthouse.pdf'),
          type: 'application/pdf',
          clickCount: 412,
        },
        {
          name: 'handouts.zip',
          size: 22_410_553,
          url: sample.file('lighthouse/handouts.zip'),
          type: 'application/zip',
          clickCount: 260,
        },
        {
          name: 'log book.txt',
          size: 14_208,
          url: sample.file('lighthouse/log book.txt'),
          type: 'text/plain',
          clickCount: 98,
        },
      ],
      handouts: [
        {
          key: 'keeper',
          name: 'The Keeper’s Child',
          description:
            'You grew up on this rock. You know every step of the stairs, and that there is one too many.',
        },
        {
          key: 'doctor',
          name: 'The Doctor',
          description: 'You signed the death certificate. You never saw the body.',
          secret: true,
        },
        {
          key: 'wireless',
          name: 'The Wireless Operator',
          description: 'You heard the signal first. You have told nobody what it said.',
          secret: true,
        },
        { key: 'stranger', name: 'The Stranger' },
      ],
      viewCount: 9200,
    }),
    entry('Blank Page', 300, { originTitle: null, releaseDate: null, isForeign: true, editorIds: [editor] }),
    entry(LONG_TITLE, 210, {
      description: writeDescription(sample, 'ja'),
      coverUrl: sample.picture('wide', 'long'),
      languages: ['ja'],
      tags: ['现代', '日本', '校园', '情感'],
      gameSystemId: 'coc',
      playerNumber: [2, 2],
      isForeign: true,
      credits: [{ role: '$author', nickName: 'ねこのて卓' }],
      editorIds: [reader],
      originUrl: 'https://scenarios.example/booth/2001',
      origin: 'booth',
    }),
    entry('Lighthouse (first edition)', 700, {
      description: 'The first edition, from before the second keeper was written in.',
      languages: ['en'],
      gameSystemId: 'coc',
      playerNumber: [3, 4],
      isForeign: true,
      credits: [{ role: '$author', nickName: 'Marrow & Finch' }],
      editorIds: [editor],
      merge: { targetId: id('The Lighthouse'), mergedAt: sample.daysAgo(40), isMerged: true },
    }),
    entry('雾港来信（旧版）', 400, {
      description: '旧版条目，内容与新版重复。',
      coverUrl: cover('old-letter'),
      languages: ['zh'],
      tags: ['民国', '推理'],
      gameSystemId: 'coc',
      playerNumber: [3, 5],
      isForeign: true,
      credits: [{ role: '$author', nickName: '灰塔工作室' }],
      editorIds: [editor],
      merge: { targetId: id('雾港来信'), mergedAt: sample.daysAgo(-4.5), isMerged: false },
    }),
    entry('雾港来信', 380, {
      alias: 'Letters from Fog Harbour',
      description: writeDescription(sample, 'zh'),
      localizations: { en: { title: 'Letters from Fog Harbour' } },
      coverUrl: cover('letter'),
      languages: ['zh'],
      tags: ['民国', '中国', '推理', '城市', '海'],
      gameSystemId: 'coc',
      playerNumber: [3, 5],
      isForeign: true,
      credits: [
        { role: '$author', nickName: '灰塔工作室' },
        { role: '$editor', userId: editor },
      ],
      editorIds: [editor],
      license: {
        ...NO_LICENSE,
        key: 'custom',
        terms: '可以自由带团与直播。\n翻译请先联系作者，禁止贩卖。',
        sourceUrl: 'https://scenarios.example/cnmods/77',
        streaming: 'allowed',
      },
      originUrl: 'https://scenarios.example/cnmods/77',
      origin: 'cnmods',
    }),
    entry('青灯夜话', 95, {
      description: writeDescription(sample, 'zh'),
      coverUrl: cover('green-lamp'),
      languages: ['zh'],
      tags: ['民国', '中国', '恐怖', '短团'],
      gameSystemId: 'coc',
      playerNumber: [2, 3],
      credits: [{ role: '$author', userId: editor }],
      editorIds: [editor],
      license: { ...NO_LICENSE, key: 'arr', streaming: 'forbidden' },
      files: [
        {
          name: '青灯夜话.pdf',
          size: 2_310_020,
          url: sample.file('lamp/青灯夜话.pdf'),
          type: 'application/pdf',
          clickCount: 31,
        },
      ],
      handouts: [
        { key: 'ho1', name: '更夫', description: '你每夜数着灯笼走过长街。昨夜多了一盏。' },
        { key: 'ho2', name: '说书人', description: '故事的结局是你编的，你没想到它会成真。', secret: true },
      ],
    }),
    entry('Two Chairs, One Candle', 60, {
      description: writeDescription(sample, 'en'),
      coverUrl: sample.picture('square', 'candle'),
      languages: ['en', 'zh'],
      tags: ['情感', '短团'],
      gameSystemId: 'one-page',
      playerNumber: [2, 2],
      credits: [
        { role: '$author', userId: editor },
        { role: '$author', userId: keeper },
      ],
      editorIds: [editor, keeper],
      license: { ...NO_LICENSE, key: 'cc0', streaming: 'allowed' },
    }),
    entry(ODD_TITLE, 150, {
      description: writeDescription(sample, 'en'),
      coverUrl: cover('salt'),
      languages: ['en', 'pt-BR', 'xx'],
      tags: ['未来', '海', '战斗'],
      gameSystemId: 'delta-green',
      playerNumber: [1, null],
      isForeign: true,
      isNSFW: true,
      credits: [{ role: '$author', nickName: 'Second Lantern Press' }],
      editorIds: [reader],
      license: {
        ...NO_LICENSE,
        key: 'cc-by-sa',
        version: '3.0',
        sourceUrl: 'https://scenarios.example/works/salt-and-wire',
        evidenceUrl: sample.picture('wide', 'salt-licence'),
        streaming: 'forbidden',
      },
      files: [
        {
          name: 'salt-and-wire.pdf',
          size: 3_150_400,
          url: sample.file('salt/salt-and-wire.pdf'),
          type: 'application/pdf',
          clickCount: 77,
        },
      ],
      originUrl: 'https://scenarios.example/works/salt-and-wire',
    }),
  ];
}

/**
 * Used twice, in the entry and in the list of titles, where indexOf needs exactly the same text.
 * It has to stay above that list, which reads it while the module loads; below it, the import
 * would fail with a ReferenceError. It contains no spaces, so a layout cannot rely on them for
 * breaking the line.
 */
const LONG_TITLE =
  '転校してきた幽霊がどうしても卒業式に出たいと言うので、私たちは三年間の嘘と消えたアルバムの謎を、桜が散るまでの七日間で解かなければならない';

/** Markup is no markup here, and not every language is one that the app knows. */
const ODD_TITLE = 'Salt <b>&</b> Wire';

/** In the order of their ids. */
const TITLES = [
  'The Lighthouse',
  'Blank Page',
  LONG_TITLE,
  'Lighthouse (first edition)',
  '雾港来信（旧版）',
  '雾港来信',
  '青灯夜话',
  'Two Chairs, One Candle',
  ODD_TITLE,
];

/**
 * Spread first into the licence of an entry, which then overrides what it knows. The spread makes
 * a new object each time, so the entries do not share this one. Thanks to the type, a new required
 * field of ModLicense has to be filled in here once instead of in each entry.
 */
const NO_LICENSE: ModLicense = {
  key: null,
  version: null,
  terms: null,
  sourceUrl: null,
  evidenceUrl: null,
  streaming: null,
};

/**
 * Line breaks in a template literal are part of the text, so indenting these lines to match the
 * code would put spaces into the description. The bullets are typed by hand in the same style that
 * writeDescription gives its lists, so that both kinds of text look alike.
 */
const LIGHTHOUSE = `The lighthouse has been dark for forty years. Last night it answered a signal.

Two keepers went out to the rock in the winter of 1921. One was found at the foot of the stairs, the other was never found, and the company bricked up the door. Now a ship has reported a light where there is none, and you are the ones who live closest.

At a glance
· Players: two to four, three work best
· Length: one long evening, or two short ones
· Preparation: half an hour; all handouts are ready to print
· Tone: quiet, salty, and sadder than it looks

Content warnings
· Drowning, described but not shown
· Confined spaces
· The death of a parent`;
