import type { GameSystemNames } from '@/contract/gameSystem';
import type { TagNames } from '@/contract/tag';
import type { ContentLocale } from './contentLocale';

interface NamedSystem {
  names: GameSystemNames;
}

export const gameSystemName = (system: NamedSystem, locale: ContentLocale) => system.names[locale];

/** A second name to show under the first: English, or Japanese for readers of English. Null if it says the same. */
export function gameSystemAltName(system: NamedSystem, locale: ContentLocale) {
  const other = system.names[locale === 'en' ? 'ja' : 'en'];
  return other === system.names[locale] ? null : other;
}

/** For tags and for the dimensions that group them. */
export function tagLabel(tag: { name: string; names?: TagNames | null }, locale: ContentLocale) {
  return tag.names?.[locale] || tag.name;
}
