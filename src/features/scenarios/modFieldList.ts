import type { TFunction } from 'i18next';

// Fields that went by another name when older entries of the log were written, or that say the same to people.
const ALIASES: Record<string, string> = {
  moduleRule: 'gameSystemId',
  cnTitle: 'title',
  mergeTargetId: 'merge',
  mergedAt: 'merge',
};

const FIELDS = [
  'title',
  'originTitle',
  'alias',
  'description',
  'coverUrl',
  'imageUrls',
  'gameSystemId',
  'languages',
  'playerNumber',
  'releaseDate',
  'tags',
  'relatedLinks',
  'modFiles',
  'localizations',
  'authors',
  'author',
  'isForeign',
  'originUrl',
  'merge',
] as const;

/** The fields of a scenario that somebody changed, as one text. Empty when none of them has a name for people. */
export function modFieldList(t: TFunction<'people'>, keys: readonly string[]): string {
  const labels = keys
    .map((key) => FIELDS.find((field) => field === (ALIASES[key] ?? key)))
    .filter((field) => field !== undefined)
    .map((field) => t(`contribution.field.${field}`));
  return [...new Set(labels)].join(t('contribution.fieldSeparator'));
}
