import type { TFunction } from 'i18next';
import type { ModAuthor, ModDetail } from '@/contract/mod';

/** The kinds of tags that get a row of their own. Kinds are known by their Chinese names in every language. */
export const SCENARIO_INFO_DIMENSIONS: readonly string[] = ['时代', '地域'];

const ROLES = ['author', 'translator', 'illustrator', 'editor', 'publisher'] as const;

/** Roles of the app's own begin with "$"; any other was typed by an editor and stays as it is. */
export function authorRoleLabel(role: string, t: TFunction<'scenario'>) {
  const name = ROLES.find((known) => role === `$${known}`);
  return name ? t(`author_role.${name}`) : role;
}

/** Roles in the order in which they first appear. */
export function groupAuthorsByRole(authors: readonly ModAuthor[]) {
  const roles = [...new Set(authors.map(({ role }) => role))];
  return roles.map((role) => ({ role, authors: authors.filter((author) => author.role === role) }));
}

/** "3-5", "4", "~6" with an open lower bound, or nothing where no number is known. */
export function playerRange([least, most]: ModDetail['playerNumber']) {
  const [min, max] = [least ?? 0, most ?? 0];
  if (max <= 0) return min > 0 ? String(min) : '';
  if (min === max) return String(max);
  return min <= 0 ? `~${max}` : `${min}-${max}`;
}

/** The day of a release is the same everywhere, so the device's time zone has no say. */
export function formatReleaseDate(date: Date) {
  return date.toISOString().slice(0, 10).replaceAll('-', '/');
}
