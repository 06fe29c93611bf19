export const MIN_LENGTH = 8;

const KINDS = [/[a-z]/, /[A-Z]/, /[0-9]/, /[^a-zA-Z0-9]/];

/** From 0 for nothing to 4: a point each for 8 and for 12 characters, for two kinds of them and for three. */
export function passwordScore(password: string) {
  const kinds = KINDS.filter((kind) => kind.test(password)).length;
  return [password.length >= MIN_LENGTH, password.length >= 12, kinds >= 2, kinds >= 3].filter(Boolean).length;
}
