import type { ModLicense } from '@/contract/license';
import type { ModFileInput, ModHandout, ModLocalizationsInput, RelatedLink } from '@/contract/mod';

/** One credited person, as the form shows them. */
export interface AuthorRow {
  /** Null for somebody without an account, who is only a name. */
  userId: string | null;
  nickName: string;
  avatarUrl: string;
  /** One of the app's own, which begin with "$", or whatever somebody typed. */
  role: string;
}

/** What people fill in about a scenario, as kept in drafts. */
export interface ScenarioFormValues {
  originTitle: string;
  /** Empty for none, like every other text here. */
  coverUrl: string;
  gameSystemId: string;
  minPlayer: number | null;
  maxPlayer: number | null;
  alias: string;
  languages: string[];
  description: string;
  tags: string[];
  /** Stands in its field until it is added. */
  typedTag: string;
  imageUrls: string[];
  relatedLinks: RelatedLink[];
  authors: AuthorRow[];
  /** "YYYY-MM-DD". */
  releaseDate: string;
  modFiles: ModFileInput[];
  handouts: ModHandout[];
  /** Title and description for readers of other languages. */
  localizations: ModLocalizationsInput;
  license: ModLicense;
  /** Whoever publishes under a new Creative Commons licence says that they may. */
  licenseConfirmed: boolean;
}
