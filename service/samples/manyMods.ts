import { canHostModFiles, type ModLicense } from '@/contract/license';
import type { ModFile, ModHandout } from '@/contract/mod';
import { GAME_SYSTEMS } from '../data/gameSystems';
import { blankMod, type Mod } from '../data/mods';
import type { Sample } from '../data/sample';
import type { User } from '../data/users';
import { inventMod, MOD_TEXTS, TEXT_LANGUAGES, writeDescription, type TextLanguage } from './modTexts';
import { speakersOf } from './sampleTexts';
import { COMMON_TAGS, COUNTED_TAGS } from './seedTags';
import { settledMembers } from './seedUsers';

/** How many of them look after an entry beside whoever made it. */
const HELPERS = [0, 3, 0, 1, 0, 2, 5];

const ROLES = ['$translator', '$illustrator', '$editor'];

/** The bulk of the catalogue, put together by chance; `first` is the number of the first one. */
export function seedManyMods(sample: Sample, users: Map<string, User>, first: number, count: number): Mod[] {
  const members = settledMembers(users);
  // A few people do most of the work.
  const regulars = sample.some(members, 9).map(({ _id }) => _id);
  const titles = new Set<string>();
  const mods = Array.from({ length: Math.max(0, count) }, (_, index) => {
    const language = sample.pick(TEXT_LANGUAGES);
    const n = first + index;
    const mod = seedMod(
      sample,
      speakersOf(members, language),
      n,
      language,
      inventNewMod(sample, language, titles),
    );
    const helpers = mod.isForeign ? sample.some(regulars, HELPERS[n % HELPERS.length]!) : [];
    return {
      ...mod,
      gameSystemId: systemAt(sample, index),
      editorIds: [...new Set([...mod.editorIds, ...helpers])],
    };
  });
  tagExactly(mods);
  return mods;
}

type Invention = ReturnType<typeof inventMod>;

function seedMod(
  sample: Sample,
  members: User[],
  n: number,
  language: TextLanguage,
  { title, lead }: Invention,
): Mod {
  const texts = MOD_TEXTS[language];
  const isForeign = n % 5 < 3;
  const keeper = sample.pick(members);
  const createdAt = sample.daysAgo(sample.number(0, 1200) + sample.number(1, 23) / 24);
  const least = sample.number(1, 4);
  const [author = '', helper = ''] = sample.some(texts.authors, 2);
  const origin = isForeign ? sample.pick(['', 'cnmods', 'booth']) : '';
  const license =
    isForeign && sample.chance(0.5) ? sampleLicense(sample, n, texts.terms) : blankMod('', createdAt).license;
  // Somebody else's files may be kept here only under a proven free licence.
  const hasFiles = isForeign ? canHostModFiles(isForeign, license) : sample.chance(0.7);

  return {
    ...blankMod(sample.id(n), createdAt),
    title,
    originTitle: title,
    description: sample.chance(0.93) ? writeDescription(sample, language, lead) : null,
    coverUrl: sample.chance(0.9) ? sample.picture(sample.pick(['cover', 'cover', 'square', 'wide']), n) : '',
    imageUrls: sample.chance(0.2)
      ? [1, 2, 3, 4].map((page) => sample.picture(page % 2 ? 'wide' : 'cover', `${n}-${page}`))
      : [],
    origin,
    originUrl: isForeign ? `https://scenarios.example/${origin || 'works'}/${n}` : null,
    releaseDate: sample.chance(0.8) ? createdAt : null,
    languages: sample.chance(0.15) ? [language, 'zh-Hant'] : [language],
    tags: sample.chance(0.95) ? sample.some(COMMON_TAGS, sample.number(1, 6)) : [],
    playerNumber: sample.chance(0.1) ? [least, null] : [least, least + sample.number(0, 3)],
    isForeign,
    isNSFW: sample.chance(0.04),
    credits: [
      isForeign ? { role: '$author', nickName: author } : { role: '$author', userId: keeper._id },
      ...(sample.chance(0.2) ? [{ role: sample.pick([...ROLES, texts.role]), nickName: helper }] : []),
    ],
    editorIds: [keeper._id],
    license,
    relatedLinks: sample.chance(0.15)
      ? [{ name: texts.soundtrack, url: `https://music.example/list/${n}` }]
      : [],
    files: hasFiles ? sampleFiles(sample, n, title) : [],
    handouts: sample.chance(0.25) ? sampleHandouts(sample, language) : [],
    viewCount: Math.floor(4000 / sample.number(2, 400)),
  };
}

/** Only in a catalogue of thousands do titles run out; the rest are sequels. */
function inventNewMod(sample: Sample, language: TextLanguage, titles: Set<string>): Invention {
  let invention = inventMod(sample, language);
  for (let n = 0; n < 9 && titles.has(invention.title); n += 1) invention = inventMod(sample, language);
  const { title, lead } = invention;
  let unused = title;
  for (let n = 2; titles.has(unused); n += 1) unused = `${title} ${n}`;
  titles.add(unused);
  return { title: unused, lead };
}

const FIXED_SYSTEMS = GAME_SYSTEMS.flatMap(({ id, sampleShare }) =>
  'exactly' in sampleShare ? Array.from({ length: sampleShare.exactly }, () => id) : [],
);
const SHARED_SYSTEMS = GAME_SYSTEMS.flatMap(({ id, sampleShare }) =>
  'of100' in sampleShare ? Array.from({ length: sampleShare.of100 }, () => id) : [],
);

const systemAt = (sample: Sample, index: number) => FIXED_SYSTEMS[index] ?? sample.pick(SHARED_SYSTEMS);

function tagExactly(mods: Mod[]) {
  const ofOneSystem = mods.filter(({ gameSystemId }) => gameSystemId === 'coc');
  for (const { name, count } of COUNTED_TAGS) {
    for (const mod of ofOneSystem.splice(0, count)) mod.tags.push(name);
  }
}

function sampleLicense(sample: Sample, n: number, terms: string): ModLicense {
  const key = sample.pick(['arr', 'cc0', 'cc-by', 'cc-by-sa', 'cc-by-nc', 'cc-by-nc-nd', 'custom'] as const);
  return {
    key,
    version: key.startsWith('cc-') ? sample.pick(['4.0', '3.0'] as const) : null,
    terms: key === 'custom' ? terms : null,
    sourceUrl: `https://scenarios.example/works/${n}`,
    evidenceUrl: sample.chance(0.6) ? sample.picture('wide', `licence-${n}`) : null,
    streaming: sample.pick(['allowed', 'forbidden', null] as const),
  };
}

function sampleFiles(sample: Sample, n: number, title: string): ModFile[] {
  const kinds = [
    { name: `${title}.pdf`, size: 4_812_330, type: 'application/pdf' },
    { name: 'handouts.zip', size: 18_220_114, type: 'application/zip' },
    { name: 'map.png', size: 902_441, type: 'image/png' },
  ];
  return kinds.slice(0, sample.number(1, 3)).map((file) => ({
    ...file,
    url: sample.file(`${n}/${file.name}`),
    clickCount: sample.number(0, 300),
  }));
}

function sampleHandouts(sample: Sample, language: TextLanguage): ModHandout[] {
  return MOD_TEXTS[language].handouts.slice(0, sample.number(2, 4)).map(([name, description], index) => ({
    key: `ho${index + 1}`,
    name,
    description,
    secret: index % 2 === 1,
  }));
}
