import type { Author, ModAuthor, ModDetail } from '@/contract/mod';
import type { Db } from '../data/db';
import { GAME_SYSTEMS } from '../data/gameSystems';
import type { Mod } from '../data/mods';
import { isSuperuser } from '../data/rights';
import { TAGS } from '../data/tags';
import type { User } from '../data/users';
import { nickNameOf } from './user';

export function modView(db: Db, mod: Mod, viewer: User | null): ModDetail {
  const authors = authorsOf(db, mod);
  const gameSystem = gameSystemOf(mod);
  return {
    // What is no part of the contract's record falls away when the answer is checked against it.
    ...mod,
    ...mod.score,
    tagNames: Object.fromEntries(mod.tags.map((tag) => [tag, TAGS[tag]?.names ?? {}])),
    tagDimensions: tagDimensions(mod.tags),
    modFiles: mod.files,
    contributors: [],
    boothAliaseId: null,
    cnmodsAliaseId: null,
    moduleRule: gameSystem.names.zh,
    gameSystem,
    author: authors[0] ?? UNKNOWN_AUTHOR,
    authors,
    canEdit: canEditMod(mod, viewer),
    canDownload: mod.files.length > 0,
    merge: null,
    // Nothing keeps marks and topics yet; the domain that does fills its count in here.
    markCount: 0,
    playedCount: 0,
    topicCount: 0,
  };
}

export function canEditMod(mod: Mod, viewer: User | null) {
  return viewer !== null && (isSuperuser(viewer) || mod.editorIds.includes(viewer._id));
}

const UNKNOWN_AUTHOR: Author = { isForeign: true, nickName: '', avatarUrl: '' };

function authorsOf(db: Db, { credits }: Mod): ModAuthor[] {
  return credits.map((credit) => {
    const user = 'userId' in credit && db.users.get(credit.userId);
    if (user) {
      return { isForeign: false, _id: user._id, nickName: nickNameOf(user), avatarUrl: user.avatarUrl, role: credit.role };
    }
    return { isForeign: true, nickName: 'nickName' in credit ? credit.nickName : '', avatarUrl: '', role: credit.role };
  });
}

function gameSystemOf({ gameSystemId }: Mod) {
  const system = GAME_SYSTEMS.find(({ id }) => id === gameSystemId);
  if (!system) throw new Error(`no game system ${gameSystemId}`);
  return system;
}

function tagDimensions(tags: string[]) {
  const dimensions = new Set(tags.flatMap((tag) => TAGS[tag]?.dimension ?? []));
  return [...dimensions].map((name) => ({
    name,
    names: { zh: name },
    tags: tags.filter((tag) => TAGS[tag]?.dimension === name),
  }));
}
