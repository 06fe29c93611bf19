// On a phone nothing loads the app anew while people sign in.
export function keepPage(_path: string) {}
export const keptPage = (): string | null => null;
export const takeKeptPage = keptPage;
