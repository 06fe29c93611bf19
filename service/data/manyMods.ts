import type { ModFile, ModHandout } from '@/contract/mod';
import { canHostModFiles, type ModLicense } from '@/contract/license';
import { GAME_SYSTEMS } from './gameSystems';
import { blankMod, type Mod } from './mods';
import { MOD_TEXTS, TEXT_LANGUAGES, writeDescription, writeTitle, type TextLanguage } from './modTexts';
import type { Sample } from './sample';
import { COMMON_TAGS, COUNTED_TAGS } from './tags';
import type { User } from './users';

const OUTSIDE_AUTHORS = ['Marrow & Finch', '白石堂', '鹿野', '구름서재', 'L. Ashdown', '灰塔工作室', 'ねこのて卓', '沉船打捞队', 'Second Lantern Press', '월요일의 수호자'];
const ROLES = ['$translator', '$illustrator', '$editor', 'Playtesting', '地图'];

/** The bulk of the catalogue, put together by chance; `first` is the number of the first one. */
export function seedManyMods(sample: Sample, users: Map<string, User>, first: number, count: number): Mod[] {
  const members = [...users.values()].filter((user) => !user.deletedAt && user.username);
  // A few people do most of the work.
  const regulars = sample.some(members, 9).map(({ _id }) => _id);
  const titles = new Set<string>();
  const mods = Array.from({ length: Math.max(0, count) }, (_, index) => {
    const language = sample.pick(TEXT_LANGUAGES);
    const mod = seedMod(sample, members, first + index, language, unusedTitle(sample, language, titles), systemAt(sample, index));
    const helpers = mod.isForeign ? sample.some(regulars, sample.pick([0, 0, 1, 2, 5])) : [];
    return { ...mod, editorIds: [...new Set([...mod.editorIds, ...helpers])] };
  });
  tagExactly(mods);
  return mods;
}

function seedMod(sample: Sample, members: User[], n: number, language: TextLanguage, title: string, gameSystemId: string): Mod {
  const isForeign = sample.chance(0.6);
  const keeper = sample.pick(members);
  const createdAt = sample.daysAgo(sample.number(0, 1200) + sample.number(1, 23) / 24);
  const least = sample.number(1, 4);
  const origin = isForeign ? sample.pick(['', 'cnmods', 'booth']) : '';
  const license = isForeign && sample.chance(0.5) ? sampleLicense(sample, n) : blankMod('', createdAt).license;
  // Somebody else's files may be kept here only under a proven free licence.
  const hasFiles = isForeign ? canHostModFiles(isForeign, license) : sample.chance(0.7);

  return {
    ...blankMod(sample.id(n), createdAt),
    title,
    originTitle: title,
    description: sample.chance(0.93) ? writeDescription(sample, language) : null,
    coverUrl: sample.chance(0.9) ? sample.picture(sample.pick(['cover', 'cover', 'square', 'wide']), n) : '',
    imageUrls: sample.chance(0.2) ? [1, 2, 3, 4].map((page) => sample.picture(page % 2 ? 'wide' : 'cover', `${n}-${page}`)) : [],
    origin,
    originUrl: isForeign ? `https://scenarios.example/${origin || 'works'}/${n}` : null,
    releaseDate: sample.chance(0.8) ? createdAt : null,
    languages: sample.chance(0.15) ? [language, 'zh-Hant'] : [language],
    tags: sample.chance(0.95) ? sample.some(COMMON_TAGS, sample.number(1, 6)) : [],
    gameSystemId,
    playerNumber: sample.chance(0.1) ? [least, null] : [least, least + sample.number(0, 3)],
    isForeign,
    isNSFW: sample.chance(0.04),
    credits: [
      isForeign ? { role: '$author', nickName: sample.pick(OUTSIDE_AUTHORS) } : { role: '$author', userId: keeper._id },
      ...(sample.chance(0.2) ? [{ role: sample.pick(ROLES), nickName: sample.pick(OUTSIDE_AUTHORS) }] : []),
    ],
    editorIds: [keeper._id],
    license,
    relatedLinks: sample.chance(0.15) ? [{ name: 'Soundtrack', url: `https://music.example/list/${n}` }] : [],
    files: hasFiles ? sampleFiles(sample, n, title) : [],
    handouts: sample.chance(0.25) ? sampleHandouts(sample, language) : [],
    viewCount: Math.floor(4000 / sample.number(2, 400)),
  };
}

function unusedTitle(sample: Sample, language: TextLanguage, titles: Set<string>): string {
  const title = writeTitle(sample, language);
  let unused = title;
  for (let n = 2; titles.has(unused); n += 1) unused = `${title} ${n}`;
  titles.add(unused);
  return unused;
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

function sampleLicense(sample: Sample, n: number): ModLicense {
  const key = sample.pick(['arr', 'cc0', 'cc-by', 'cc-by-sa', 'cc-by-nc', 'cc-by-nc-nd', 'custom'] as const);
  return {
    key,
    version: key.startsWith('cc-') ? sample.pick(['4.0', '3.0'] as const) : null,
    terms: key === 'custom' ? 'Free to play and to stream. Ask before you translate it, and never sell it.' : null,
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
  return MOD_TEXTS[language].handouts
    .slice(0, sample.number(2, 4))
    .map(([name, description], index) => ({ key: `ho${index + 1}`, name, description, secret: index % 2 === 1 }));
}
