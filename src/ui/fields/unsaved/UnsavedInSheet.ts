import { createContext } from 'react';

/** Within a sheet: tells it whether closing would lose something. */
export const UnsavedInSheet = createContext<((isUnsaved: boolean) => void) | null>(null);
