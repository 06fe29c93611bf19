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
    const changed = fields.filter((field) => state[field] !== previous[field]);
    if (isRead && changed.length > 0) write(changed);
  });

  const stored = await read<State>(name, version);
  const current = store.getState();
  const untouched = fields.filter((field) => current[field] === defaults[field]);
  const restored = untouched.filter((field) => field in stored);
  store.setState(Object.fromEntries(restored.map((field) => [field, stored[field]])) as Partial<State>);
  isRead = true;
  const touched = fields.filter((field) => !untouched.includes(field));
  if (touched.length > 0) write(touched);

  /** Only what changed here: in a browser another tab may have changed the rest. */
  function write(changed: readonly Field[]) {
    const changes = Object.fromEntries(changed.map((field) => [field, store.getState()[field]]));
    inOrder(async () => {
      const state = { ...(await read<State>(name, version)), ...changes };
      await keyValueStorage.setItem(name, JSON.stringify({ state, version }));
    }).catch(() => undefined);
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
