import { useState } from 'react';

/** State that belongs to one record. A list gives its rows other records while it scrolls, and these begin anew. */
export function useRecordState<Value>(id: string, initial: Value) {
  const [held, setHeld] = useState({ id, value: initial });
  const setValue = (value: Value) => setHeld({ id, value });
  return [held.id === id ? held.value : initial, setValue] as const;
}
