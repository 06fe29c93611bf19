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

/** Drafts belong to whoever typed them: the id of the member who is signed in, or null for a guest. */
let owner: string | null = null;
/** Ends when a new member has got what the guest before had typed. */
let handingOver: Promise<unknown> = Promise.resolve();

/** To be told as soon as somebody else is there. What a guest has typed goes to the account that signs in next. */
export function setDraftOwner(next: string | null) {
  if (next === owner) return;
  [...waiting.keys()].forEach(writeNow);
  const isGuestSigningIn = owner === null;
  owner = next;
  if (next && isGuestSigningIn) handingOver = takeGuestDrafts(next).catch(() => undefined);
}

async function takeGuestDrafts(userId: string) {
  const names = await documentFiles.list();
  for (const name of names.filter((name) => name.endsWith('.json') && !name.includes('@'))) {
    const text = await documentFiles.read(name);
    if (text) await documentFiles.write(name.replace('.json', ownSuffix(userId)), text);
    await documentFiles.remove(name);
  }
}

/** Null when nothing is kept under the key. */
export async function readRaw(key: string): Promise<string | null> {
  await handingOver;
  const name = fileName(key);
  return waiting.get(name)?.text() ?? documentFiles.read(name);
}

export async function writeRaw(key: string, text: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  await handingOver;
  return documentFiles.write(name, text);
}

export async function removeRaw(key: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  await handingOver;
  return documentFiles.remove(name);
}

/**
 * Writes once the changes have paused, also when the screen that made them is gone by then. Without room on the device the
 * last draft stays and the text is still on screen, so most editors need not hear of a failure.
 */
export function writeRawSoon(key: string, text: () => string, onFailed?: (error: unknown) => void) {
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
  const names = (await documentFiles.list()).filter((name) => name.endsWith(ownSuffix(owner)));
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
  const text = await readRaw(key);
  if (!text) return null;
  const draft = parse(text);
  if (draft && Date.now() - new Date(draft.savedAt ?? NaN).getTime() <= LIFETIME) return draft as Draft;
  await removeRaw(key);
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

/** No key has an "@" in its file's name. A guest's files have none at all. */
const ownSuffix = (userId: string | null) => (userId ? `@${userId}.json` : '.json');
const fileName = (key: string) => key.replace(/[^A-Za-z0-9_.-]/g, '_') + ownSuffix(owner);
