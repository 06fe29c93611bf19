import type { z } from 'zod';
import type { createModInput, updateModData } from '@/contract/mod';
import type { Db } from './db';
import type { LogEntry } from './editLog';
import { keepTags } from './keepTags';
import { blankMod, isCredited, type Credit, type Mod } from './mods';
import { newId } from './newId';
import { notify } from './notifications';
import type { User } from './users';

type Changes = z.output<typeof updateModData>;

/** Whoever publishes an own work is its first author, whoever adds an entry looks after it. */
export function startMod(
  db: Db,
  { isForeign, ...given }: z.output<typeof createModInput>,
  publisher: User,
): Mod {
  const mod: Mod = { ...blankMod(newId(), new Date()), isForeign, editorIds: [publisher._id] };
  Object.assign(mod, storedFields(db, mod, given));
  if (!isForeign && !isCredited(mod, publisher._id)) {
    mod.credits.unshift({ role: '$author', userId: publisher._id });
  }
  mod.releaseDate ??= isForeign ? null : mod.createdAt;
  db.mods.set(mod._id, mod);
  logChange(db, mod, publisher, { action: 'create', before: null, after: null });
  tellCredited(db, mod, [], publisher);
  return mod;
}

export function saveMod(db: Db, mod: Mod, changes: Changes, editor: User) {
  const fields = storedFields(db, mod, changes);
  const keys = (Object.keys(fields) as (keyof typeof fields)[]).filter(
    (key) => JSON.stringify(mod[key]) !== JSON.stringify(fields[key]),
  );
  if (keys.length === 0) return;
  const read = (from: object) =>
    Object.fromEntries(keys.map((key) => [LOGGED_AS[key] ?? key, from[key as keyof typeof from]]));
  const [before, after] = [read(mod), read(fields)];
  const { credits } = mod;
  Object.assign(mod, fields);
  mod.lastEditAt = new Date();
  logChange(db, mod, editor, { action: 'update', before, after });
  tellCredited(db, mod, credits, editor);
}

/** Writes down what happened to a scenario's entry. */
export function logChange(
  db: Db,
  mod: Mod,
  operator: User,
  change: Pick<LogEntry, 'action' | 'before' | 'after'>,
) {
  const changedKeys = Object.keys({ ...change.before, ...change.after });
  db.editLog.write({
    targetName: 'Mod',
    targetId: mod._id,
    ...change,
    changedKeys: changedKeys.length > 0 ? changedKeys : null,
    operatorId: operator._id,
  });
}

/** The log names fields as the API does. */
const LOGGED_AS: Partial<Record<keyof Mod, string>> = { credits: 'authors', files: 'modFiles' };

/** What was sent, as it is stored. Null clears a field. */
function storedFields(db: Db, mod: Mod, input: Changes): Partial<Mod> {
  const { modFiles, author: _, authors, playerNumber, releaseDate, localizations, tags, ...same } = input;
  const fields: Partial<Mod> = {
    ...(same as Omit<typeof same, NullableList>),
    coverUrl: same.coverUrl === null ? '' : same.coverUrl,
    imageUrls: same.imageUrls === null ? [] : same.imageUrls,
    languages: same.languages === null ? [] : same.languages,
    relatedLinks: same.relatedLinks === null ? [] : same.relatedLinks,
    alias: same.alias === '' ? null : same.alias,
    description: same.description === '' ? null : same.description,
    tags: tags === null ? [] : tags && keepTags(db.tags, tags),
    files: modFiles?.map((file) => ({
      ...file,
      clickCount: mod.files.find(({ url }) => url === file.url)?.clickCount ?? 0,
    })),
    credits: authors && storedCredits(mod, authors),
    playerNumber: playerNumber && [playerNumber[0] || null, playerNumber[1] || null],
    releaseDate: releaseDate ? new Date(releaseDate) : releaseDate === undefined ? undefined : null,
    // A language that was added and left blank is none.
    localizations:
      localizations &&
      Object.fromEntries(
        Object.entries(localizations).filter(([, texts]) => texts.title || texts.description),
      ),
  };
  return Object.fromEntries(Object.entries(fields).filter(([, value]) => value !== undefined));
}

/** An own work is somebody's: left without authors it is its publisher's. */
function storedCredits({ editorIds }: Mod, authors: NonNullable<Changes['authors']>): Credit[] {
  if (authors.length === 0) return editorIds.slice(0, 1).map((userId) => ({ role: '$author', userId }));
  return authors.map(({ userId, nickName, role }) =>
    userId ? { role, userId } : { role, nickName: nickName ?? '' },
  );
}

type NullableList = 'coverUrl' | 'imageUrls' | 'languages' | 'relatedLinks';

/** Members hear when a scenario names them among its authors. */
function tellCredited(db: Db, mod: Mod, known: Credit[], sender: User) {
  const isNew = (userId: string) => !known.some((credit) => 'userId' in credit && credit.userId === userId);
  for (const credit of mod.credits) {
    if (!('userId' in credit) || !isNew(credit.userId)) continue;
    const data = { mod: { _id: mod._id, title: mod.title }, role: credit.role };
    notify(db.notifications, credit.userId, 'mod_author', data, sender._id);
  }
}
