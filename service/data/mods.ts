import type { ModDetail, ModFile, ModHandout, RelatedLink } from '@/contract/mod';
import type { ModLicense } from '@/contract/license';
import { GAME_SYSTEMS } from './gameSystems';
import { MOD_TEXTS } from './modTexts';
import type { Sample } from './sample';
import { TAGS } from './tags';
import type { User } from './users';

/** A scenario as it is stored. What depends on the viewer, or is counted elsewhere, `views/mod.ts` adds. */
export interface Mod {
  _id: string;
  title: string;
  originTitle: string | null;
  alias: string | null;
  description: string | null;
  coverUrl: string;
  imageUrls: string[];
  /** "cnmods" or "booth" for an entry taken over from there, else empty. */
  origin: string;
  originUrl: string | null;
  releaseDate: Date | null;
  createdAt: Date;
  lastEditAt: Date | null;
  languages: string[];
  tags: string[];
  gameSystemId: string;
  /** Null where the bound is open. */
  playerNumber: [number | null, number | null];
  isForeign: boolean;
  isNSFW: boolean;
  /** Whoever has an account is named by it; the rest by a free name. */
  credits: ({ role: string } & ({ userId: string } | { nickName: string }))[];
  /** Members who look after the entry, its author or first publisher among them. */
  editorIds: string[];
  license: ModLicense;
  relatedLinks: RelatedLink[];
  files: ModFile[];
  handouts: ModHandout[];
  /** Worked out from the reviews whenever they change, since lists sort and filter by it. */
  score: Required<Pick<ModDetail, 'rateAvg' | 'rateCount' | 'validRateCount' | 'rateInfo'>>;
  viewCount: number;
  /** Out of every list: taken down by its author or by a moderator. */
  isHidden: boolean;
}

const OUTSIDE_AUTHORS = ['Marrow & Finch', '白石堂', '鹿野', '구름서재', 'L. Ashdown', '灰塔工作室'];
const TAG_NAMES = Object.keys(TAGS);

export function seedMods(sample: Sample, users: Map<string, User>, count: number): Map<string, Mod> {
  const members = [...users.values()].filter((user) => !user.deletedAt && user.username);
  return new Map(Array.from({ length: count }, (_, index) => seedMod(sample, members, index + 1)).map((mod) => [mod._id, mod]));
}

function seedMod(sample: Sample, members: User[], n: number): Mod {
  const language = sample.pick(Object.keys(MOD_TEXTS));
  const texts = MOD_TEXTS[language]!;
  const isForeign = sample.chance(0.6);
  const keeper = sample.pick(members);
  const createdAt = sample.daysAgo(sample.number(0, 1200) + sample.number(0, 23) / 24);
  const least = sample.number(1, 4);

  return {
    _id: sample.id(n),
    title: texts.title(sample.pick(texts.places), sample.pick(texts.things)),
    originTitle: null,
    alias: null,
    description: sample.chance(0.9) ? `${sample.pick(texts.openings)}\n\n${sample.pick(texts.hooks)}` : null,
    coverUrl: sample.chance(0.85) ? sample.picture('cover', n) : '',
    imageUrls: sample.chance(0.2) ? [1, 2, 3].map((page) => sample.picture('wide', `${n}-${page}`)) : [],
    origin: isForeign ? sample.pick(['', 'cnmods', 'booth']) : '',
    originUrl: isForeign ? `https://scenarios.example/${n}` : null,
    releaseDate: sample.chance(0.8) ? createdAt : null,
    createdAt,
    lastEditAt: createdAt,
    languages: sample.chance(0.2) ? [language, 'zh-Hant'] : [language],
    tags: sample.some(TAG_NAMES, sample.number(0, 6)),
    gameSystemId: sample.pick(GAME_SYSTEMS).id,
    playerNumber: sample.chance(0.1) ? [least, null] : [least, least + sample.number(0, 3)],
    isForeign,
    isNSFW: sample.chance(0.04),
    credits: [isForeign ? { role: '$author', nickName: sample.pick(OUTSIDE_AUTHORS) } : { role: '$author', userId: keeper._id }],
    editorIds: [keeper._id],
    license: { key: null, version: null, terms: null, sourceUrl: null, evidenceUrl: null, streaming: null },
    relatedLinks: [],
    files: [],
    handouts: [],
    score: { rateAvg: 0, rateCount: 0, validRateCount: 0, rateInfo: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 } },
    viewCount: 0,
    isHidden: false,
  };
}
