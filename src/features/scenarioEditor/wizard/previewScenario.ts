import type { GameSystem } from '@/contract/gameSystem';
import type { ModAuthor, ModDetail } from '@/contract/mod';
import type { UserDto } from '@/contract/user';
import { DEFAULT_AUTHOR_ROLE } from '../model/formDefaults';
import type { AuthorRow, ScenarioFormValues } from '../model/ScenarioFormValues';

type Person = Pick<UserDto, '_id' | 'nickName' | 'avatarUrl'>;

/** What the entry will look like once it is there, for the parts that the scenario page is made of. */
export function previewScenario(
  values: ScenarioFormValues,
  isForeign: boolean,
  { _id, nickName, avatarUrl }: Person,
  gameSystem: GameSystem,
): ModDetail {
  const publisher: AuthorRow = { userId: _id, nickName, avatarUrl, role: DEFAULT_AUTHOR_ROLE };
  // Whoever publishes an own work is its first author, unless the list gives them another place.
  const isListed = isForeign || values.authors.some(({ userId }) => userId === _id);
  const authors = (isListed ? values.authors : [publisher, ...values.authors]).map(creditOf);
  const [author = NOBODY] = authors;
  return {
    _id: 'preview',
    title: values.originTitle,
    originTitle: values.originTitle,
    alias: values.alias || null,
    description: values.description || null,
    coverUrl: values.coverUrl || null,
    origin: null,
    originUrl: null,
    releaseDate: values.releaseDate ? new Date(values.releaseDate) : null,
    lastEditAt: null,
    imageUrls: values.imageUrls,
    languages: values.languages,
    handouts: values.handouts,
    tags: values.tags,
    relatedLinks: values.relatedLinks,
    license: values.license,
    authors,
    author,
    gameSystem,
    isForeign,
    tagNames: {},
    tagDimensions: [],
    modFiles: values.modFiles.map((file) => ({ ...file, clickCount: 0 })),
    contributors: isForeign ? [{ _id, nickName, avatarUrl }] : [],
    playerNumber: [values.minPlayer, values.maxPlayer],
    boothAliaseId: null,
    cnmodsAliaseId: null,
    moduleRule: gameSystem.names.zh,
    isNSFW: false,
    canEdit: false,
    canDownload: false,
    merge: null,
    rateAvg: 0,
    validRateCount: 0,
    rateCount: 0,
    markCount: 0,
    playedCount: 0,
    topicCount: 0,
    rateInfo: { 1: 0, 2: 0, 3: 0, 4: 0, 5: 0 },
  };
}

const creditOf = ({ userId, nickName, avatarUrl, role }: AuthorRow): ModAuthor =>
  userId
    ? { isForeign: false, _id: userId, nickName, avatarUrl, role }
    : { isForeign: true, nickName, avatarUrl: '', role };

const NOBODY: ModAuthor = { isForeign: true, nickName: '', avatarUrl: '', role: DEFAULT_AUTHOR_ROLE };
