/** A phone has all of the app's code from the start. */
export const reloadForCode = (_error: Error, _path: string) => false;
