import { AppState } from 'react-native';
import { documentFiles } from './documentFiles';

const PAUSE = 600;
const LIFETIME = 30 * 24 * 60 * 60_000;

/** What the next pause in typing will write. Whoever reads a file before then has to find it already. */
const waiting = new Map<string, { text: () => string; timer: ReturnType<typeof setTimeout> }>();

/** Null when nothing is kept under the key. */
export async function readRaw(key: string): Promise<string | null> {
  const name = fileName(key);
  return waiting.get(name)?.text() ?? documentFiles.read(name);
}

export function writeRaw(key: string, text: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  return documentFiles.write(name, text);
}

export function removeRaw(key: string): Promise<void> {
  const name = fileName(key);
  stopWaiting(name);
  return documentFiles.remove(name);
}

/** Writes once the changes have paused, also when the screen that made them is gone by then. */
export function writeRawSoon(key: string, text: () => string) {
  const name = fileName(key);
  stopWaiting(name);
  waiting.set(name, { text, timer: setTimeout(() => writeNow(name), PAUSE) });
}

function writeNow(name: string) {
  const text = waiting.get(name)?.text();
  stopWaiting(name);
  // Without room on the device the last draft stays, and the text is still on screen.
  if (text !== undefined) documentFiles.write(name, text).catch(() => undefined);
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

const fileName = (key: string) => `${key.replace(/[^A-Za-z0-9_.-]/g, '_')}.json`;
