import type { ModLicense } from '@/contract/license';
import type { ModDetail, ModFile, ModHandout, ModLocalizationFields, RelatedLink } from '@/contract/mod';

/** A scenario as it is stored. What depends on the viewer, or is counted elsewhere, `views/mod.ts` adds. */
export interface Mod {
  _id: string;
  title: string;
  originTitle: string | null;
  alias: string | null;
  description: string | null;
  /** Title and description for readers of other languages. */
  localizations: Record<string, ModLocalizationFields>;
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
  /** An entry about a work published elsewhere, which the community looks after. */
  isForeign: boolean;
  isNSFW: boolean;
  /** Whoever has an account is named by it; the rest by a free name. */
  credits: Credit[];
  /** Members who look after the entry, its author or first publisher among them. */
  editorIds: string[];
  license: ModLicense;
  relatedLinks: RelatedLink[];
  files: ModFile[];
  handouts: ModHandout[];
  /** Worked out from the reviews whenever they change, since lists sort and filter by it. */
  score: Required<Pick<ModDetail, 'rateAvg' | 'rateCount' | 'validRateCount' | 'rateInfo'>> & {
    lastRateAt: Date | null;
  };
  viewCount: number;
  /** Into which scenario it goes. Until `isMerged`, `mergedAt` is when that will take effect. */
  merge: { targetId: string; mergedAt: Date; isMerged: boolean } | null;
  /** Taken down by a moderator, who may put it back. */
  isHidden: boolean;
  /** Taken down by its author, for good. The record stays, since reviews and plays name it. */
  deletedAt: Date | null;
}

export type Credit = { role: string } & ({ userId: string } | { nickName: string });

/** An empty entry, for whoever fills in the rest. */
export function blankMod(_id: string, createdAt: Date): Mod {
  return {
    _id,
    title: '',
    originTitle: null,
    alias: null,
    description: null,
    localizations: {},
    coverUrl: '',
    imageUrls: [],
    origin: '',
    originUrl: null,
    releaseDate: null,
    createdAt,
    lastEditAt: createdAt,
    languages: [],
    tags: [],
    gameSystemId: 'other',
    playerNumber: [null, null],
    isForeign: false,
    isNSFW: false,
    credits: [],
    editorIds: [],
    license: { key: null, version: null, terms: null, sourceUrl: null, evidenceUrl: null, streaming: null },
    relatedLinks: [],
    files: [],
    handouts: [],
    score: {
      rateAvg: 0,
      rateCount: 0,
      validRateCount: 0,
      rateInfo: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
      lastRateAt: null,
    },
    viewCount: 0,
    merge: null,
    isHidden: false,
    deletedAt: null,
  };
}

/** Taken down, by whomever: its page is there for hardly anybody. */
export const isGone = ({ isHidden, deletedAt }: Mod) => isHidden || deletedAt !== null;

/** What lists, searches and counts show. */
export const isListed = (mod: Mod) => !isGone(mod) && !mod.merge?.isMerged;

/** A member whom the entry names among its authors. */
export const isCredited = ({ credits }: Mod, userId: string) =>
  credits.some((credit) => 'userId' in credit && credit.userId === userId);
