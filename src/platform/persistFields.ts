import type { StoreApi } from 'zustand';
import { createQueue } from './createQueue';
import { keyValueStorage } from './keyValueStorage';

interface Persisted<State, Field extends keyof State> {
  name: string;
  version: number;
  fields: readonly Field[];
}

/**
 * Keeps some fields of a store on the device. Completes when the stored ones have been read, or could not be.
 * A field changed before that keeps the newer value, and nothing is written until then, so that defaults
 * never land on top of what was stored.
 */
export async function persistFields<State extends object, Field extends keyof State>(
  store: StoreApi<State>,
  { name, version, fields }: Persisted<State, Field>,
): Promise<void> {
  const defaults = store.getState();
  const inOrder = createQueue();
  let isRead = false;

  store.subscribe((state, previous) => {
    if (isRead && fields.some((field) => state[field] !== previous[field])) write();
  });

  const stored = await read<State>(name, version);
  const current = store.getState();
  const untouched = fields.filter((field) => current[field] === defaults[field]);
  const restored = untouched.filter((field) => field in stored);
  store.setState(Object.fromEntries(restored.map((field) => [field, stored[field]])) as Partial<State>);
  isRead = true;
  if (untouched.length < fields.length) write();

  function write() {
    const state = Object.fromEntries(fields.map((field) => [field, store.getState()[field]]));
    inOrder(() => keyValueStorage.setItem(name, JSON.stringify({ state, version }))).catch(() => undefined);
  }
}

async function read<State>(name: string, version: number): Promise<Partial<State>> {
  try {
    const record = JSON.parse((await keyValueStorage.getItem(name)) ?? 'null');
    return record?.version === version && typeof record.state === 'object' ? (record.state ?? {}) : {};
  } catch {
    return {};
  }
}
