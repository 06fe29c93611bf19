import { AppState } from 'react-native';
import { documentFiles } from './documentFiles';

const PAUSE = 600;
const LIFETIME = 30 * 24 * 60 * 60_000;

interface Waiting {
  text: () => string;
  timer: ReturnType<typeof setTimeout>;
  onFailed?: (error: unknown) => void;
}

/** What the next pause in typing will write. Whoever reads a file before then has to find it already. */
const waiting = new Map<string, Waiting>();

/** Drafts belong to whoever typed them: the id of a member, or null for a guest. Unknown until the start has looked. */
let owner: string | null | undefined;
/** Ends when a new member has got what the guest before had typed. */
let handingOver: Promise<unknown> = Promise.resolve();

const OWNER = 'owner-of-drafts';

/**
 * To be told as soon as somebody else is there. What a guest has typed goes to the account that signs in next. The device
 * remembers the member for starts that can't find out who is there.
 */
export function setDraftOwner(next: string | null) {
  if (next === owner) return;
  [...waiting.keys()].forEach(writeNow);
  const isGuestSigningIn = !owner;
  owner = next;
  const remembering = next ? documentFiles.write(OWNER, next) : documentFiles.remove(OWNER);
  remembering.catch(() => undefined);
  if (next && isGuestSigningIn) handingOver = takeGuestDrafts(next).catch(() => undefined);
}

/** Whose drafts the device held last; null after a sign-out. */
export const rememberedDraftOwner = () => documentFiles.read(OWNER).catch(() => null);

async function takeGuestDrafts(userId: string) {
  const names = await documentFiles.list();
  for (const name of names.filter((name) => name.endsWith('.json') && !name.includes('@'))) {
    const text = await documentFiles.read(name);
    const ownName = name.replace('.json', ownSuffix(userId));
    const own = await documentFiles.read(ownName);
    if (own && own !== text && parse(own)?.savedAt) await documentFiles.write((await namesAside(ownName)).next, own);
    if (text) await documentFiles.write(ownName, text);
    await documentFiles.remove(name);
  }
}

/**
 * No draft is written over by another one. The member's own waits aside until what they typed as a guest is through, and
 * is there when the editor opens next. Several lie one on the other.
 */
async function namesAside(name: string) {
  let last: string | undefined;
  let next = name.replace('@', '~@');
  while ((await documentFiles.read(next)) !== null) [last, next] = [next, next.replace('@', '~@')];
  return { last, next };
}

async function takeFromAside(name: string) {
  const { last } = name.includes('@') ? await namesAside(name) : {};
  if (!last) return null;
  const text = await documentFiles.read(last);
  if (text) await documentFiles.write(name, text);
  await documentFiles.remove(last);
  return text;
}

/** Null when nothing is kept under the key. */
export async function readDraftText(key: string): Promise<string | null> {
  await handingOver;
  const name = fileName(key);
  return waiting.get(name)?.text() ?? (await documentFiles.read(name)) ?? takeFromAside(name);
}

export async function writeDraftText(key: string, text: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  await handingOver;
  return documentFiles.write(name, text);
}

export async function removeDraft(key: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  await handingOver;
  await Promise.all([documentFiles.remove(name), documentFiles.remove(fileName(sentKey(key)))]);
}

/** Where it is noted that a draft has been sent and not been answered. It goes with the draft. */
export const sentKey = (key: string) => `sent_${key}`;

/**
 * Writes once the changes have paused, also when the screen that made them is gone by then. Without room on the device the
 * last draft stays and the text is still on screen, so most editors need not hear of a failure.
 */
export function writeDraftTextSoon(key: string, text: () => string, onFailed?: (error: unknown) => void) {
  const name = fileName(key);
  stopWaiting(name);
  waiting.set(name, { text, onFailed, timer: setTimeout(() => writeNow(name), PAUSE) });
}

function writeNow(name: string) {
  const { text, onFailed } = waiting.get(name) ?? {};
  stopWaiting(name);
  if (text) documentFiles.write(name, text()).catch((error: unknown) => onFailed?.(error));
}

/** Whoever deletes the account leaves nothing behind on the device. */
export async function removeOwnDrafts() {
  if (!owner) return;
  const own = ownSuffix(owner);
  const names = (await documentFiles.list()).filter((name) => name.endsWith(own));
  for (const name of names) {
    stopWaiting(name);
    await documentFiles.remove(name);
  }
}

// Timers stand still in the background, and the app may end there.
AppState.addEventListener('change', (state) => {
  if (state !== 'active') [...waiting.keys()].forEach(writeNow);
});

/** A record with the time of its writing in `savedAt`. One older than 30 days, or damaged, is removed. */
export async function readDraft<Draft extends object>(key: string): Promise<Draft | null> {
  const text = await readDraftText(key);
  if (!text) return null;
  const draft = parse(text);
  if (draft && Date.now() - new Date(draft.savedAt ?? NaN).getTime() <= LIFETIME) return draft as Draft;
  await removeDraft(key);
  return null;
}

function parse(text: string): { savedAt?: number | string } | null {
  try {
    const value: unknown = JSON.parse(text);
    return typeof value === 'object' ? value : null;
  } catch {
    return null;
  }
}

function stopWaiting(name: string) {
  clearTimeout(waiting.get(name)?.timer);
  waiting.delete(name);
}

/**
 * Names the draft of whoever is there now, also once somebody else is: for what ends late, such as sending it. A guest's has
 * no "@".
 */
export const ownKey = (key: string) =>
  key.includes('@') ? key : key.replace(/[^A-Za-z0-9_.-]/g, '_') + (owner ? `@${owner}` : '');

const ownSuffix = (userId: string) => `@${userId}.json`;
const fileName = (key: string) => `${ownKey(key)}.json`;
