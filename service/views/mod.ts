import { contentLanguage } from '@/contract/contentLanguage';
import { canHostModFiles } from '@/contract/licenseRules';
import type { Author, ModAuthor, ModDetail, ModForEdit, ModListItem } from '@/contract/mod';
import type { Context } from '../api/trpc';
import type { Db } from '../data/db';
import { gameSystemOf } from '../data/gameSystems';
import { isCredited, type Credit, type Mod } from '../data/mods';
import { isSuperuser } from '../data/rights';
import { survivorOf } from '../data/scoreMods';
import { topicsFor } from '../data/topicsFor';
import type { User } from '../data/users';
import { nickNameOf } from './user';

/** Who reads, and in which language. */
export type Reader = Pick<Context, 'db' | 'viewer' | 'language'>;

/** The whole record. Some texts come in the reader's language, the title of origin beside them. */
export function modView(reader: Reader, mod: Mod): ModDetail {
  const { db, viewer } = reader;
  const authors = mod.credits.map((credit) => authorView(db, credit));
  return {
    ...plainView(reader, mod),
    ...localTexts(reader, mod),
    tagDimensions: tagDimensions(db, mod.tags),
    author: authors[0] ?? UNKNOWN_AUTHOR,
    authors,
    canEdit: canEditMod(mod, viewer),
  };
}

/** The same with all texts as they were typed, and the other languages' beside them. */
export function modForEdit({ db, viewer, language }: Reader, mod: Mod): ModForEdit {
  return {
    ...modView({ db, viewer, language }, mod),
    title: mod.title,
    originTitle: mod.originTitle,
    description: mod.description,
    localizations: Object.entries(mod.localizations).flatMap(([code, texts]) =>
      Object.entries(texts).flatMap(([fieldName, text]) =>
        text ? [{ fieldName, language: code, text }] : [],
      ),
    ),
  };
}

/** The row of a list. */
export function modListItem(reader: Reader, mod: Mod): ModListItem {
  const { db, viewer } = reader;
  const { _id, coverUrl, tags, score, languages, playerNumber, isForeign } = mod;
  const { id, names } = gameSystemOf(mod.gameSystemId);
  const authors = mod.credits.map((credit) => authorView(db, credit));
  const { title, originTitle } = localTexts(reader, mod);
  return {
    _id,
    title,
    originTitle,
    coverUrl,
    tags,
    tagNames: tagNames(db, tags),
    rateAvg: score.rateAvg,
    rateCount: score.rateCount,
    moduleRule: names.zh,
    gameSystem: { id, names },
    languages,
    playerNumber,
    isForeign,
    author: authors[0] ?? UNKNOWN_AUTHOR,
    authors,
    canEdit: canEditMod(mod, viewer),
  };
}

/** An own work belongs to the members it credits; an entry to whoever has applied to look after it. */
export function canEditMod(mod: Mod, viewer: User | null) {
  if (!viewer) return false;
  return (
    isSuperuser(viewer) ||
    mod.editorIds.includes(viewer._id) ||
    (!mod.isForeign && isCredited(mod, viewer._id))
  );
}

const UNKNOWN_AUTHOR: Author = { isForeign: true, nickName: '', avatarUrl: '' };

function plainView(reader: Reader, mod: Mod) {
  const { db, viewer } = reader;
  const { id, names } = gameSystemOf(mod.gameSystemId);
  const mergeTarget = mod.merge && db.mods.get(mod.merge.targetId);
  // Whoever asks for the reviews of a merged scenario gets those of the survivor, and so its score.
  const { score } = db.mods.get(survivorOf(db.mods, mod._id)) ?? mod;
  return {
    // What is no part of the contract's record falls away when the answer is checked against it.
    ...mod,
    ...score,
    tagNames: tagNames(db, mod.tags),
    modFiles: mod.files,
    contributors: mod.editorIds.flatMap((userId) => {
      const user = db.users.get(userId);
      return user && !isCredited(mod, userId)
        ? [{ _id: userId, nickName: nickNameOf(user), avatarUrl: user.avatarUrl }]
        : [];
    }),
    boothAliaseId: aliasAt('booth', mod),
    cnmodsAliaseId: aliasAt('cnmods', mod),
    moduleRule: names.zh,
    gameSystem: { id, names },
    // The licence may have changed since they were put here.
    canDownload: mod.files.length > 0 && canHostModFiles(mod.isForeign, mod.license),
    merge: mod.merge && {
      ...mod.merge,
      targetTitle: mergeTarget ? localTexts(reader, mergeTarget).title : '',
    },
    markCount: db.playMarks.countOf(mod._id, 'want'),
    playedCount: db.playMarks.countOf(mod._id, 'played'),
    topicCount: topicsFor(db, viewer).filter(({ modIds }) => modIds.includes(mod._id)).length,
    replayCount: [...db.replays.values()].filter(({ modId }) => modId === mod._id).length,
  };
}

export function localTexts({ language }: Pick<Reader, 'language'>, mod: Mod) {
  const texts = mod.localizations[language] ?? mod.localizations[contentLanguage(language)];
  return {
    title: texts?.title ?? mod.title,
    originTitle: mod.originTitle ?? (texts?.title ? mod.title : null),
    description: texts?.description ?? mod.description,
  };
}

function authorView(db: Db, credit: Credit): ModAuthor {
  const user = 'userId' in credit && db.users.get(credit.userId);
  if (user) {
    return {
      isForeign: false,
      _id: user._id,
      nickName: nickNameOf(user),
      avatarUrl: user.avatarUrl,
      role: credit.role,
    };
  }
  return {
    isForeign: true,
    nickName: 'nickName' in credit ? credit.nickName : '',
    avatarUrl: '',
    role: credit.role,
  };
}

const tagNames = (db: Db, tags: string[]) =>
  Object.fromEntries(tags.map((tag) => [tag, db.tags.get(tag)?.names ?? {}]));

function tagDimensions(db: Db, tags: string[]) {
  const dimensionOf = (tag: string) => db.tags.get(tag)?.dimension;
  return [...new Set(tags.flatMap((tag) => dimensionOf(tag) ?? []))].map((name) => ({
    name,
    names: db.tags.get(name)?.names ?? {},
    tags: tags.filter((tag) => dimensionOf(tag) === name),
  }));
}

/** The entry's number at the source it was taken over from, the last part of its address there. */
function aliasAt(source: string, { origin, originUrl }: Mod) {
  const number = origin === source && Number(originUrl?.split('/').at(-1));
  return number || null;
}
