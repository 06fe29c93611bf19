import { useTextParam } from './useTextParam';

export { useTextParam };

/** The `[id]` of a screen's path. A path without one leads to no such screen; the service knows no empty id either. */
export const useIdParam = () => useTextParam('id') ?? '';
