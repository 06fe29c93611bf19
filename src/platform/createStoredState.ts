import { create } from 'zustand';
import { persistFields } from './persistFields';

interface StoredState<Value> {
  value: Value;
  hydrated: boolean;
}

/**
 * One remembered value, such as how a list was last sorted. `hydrated` turns true when the stored value is
 * there, or could not be read: lists wait for it with their first query.
 */
export function createStoredState<Value>(name: string, initial: Value) {
  const store = create<StoredState<Value>>(() => ({ value: initial, hydrated: false }));
  const setValue = (value: Value) => store.setState({ value });
  persistFields(store, { name, version: 1, fields: ['value'] }).then(() => store.setState({ hydrated: true }));

  return function useStoredState() {
    const value = store((state) => state.value);
    const hydrated = store((state) => state.hydrated);
    return [value, setValue, hydrated] as const;
  };
}
