/*
 * Makes the values a form starts with: `createDefaults` for a new scenario, `editDefaults` for a
 * stored one. The latter puts nulls and nested records into the shapes that the fields edit. It
 * also serves as the measure of what is stored when changes are worked out, so a change to the
 * conversion affects saving as well.
 */
import type { ModLicense } from '@/contract/license';
import type { ModAuthor, ModForEdit, ModLocalizationEntry, ModLocalizationsInput } from '@/contract/mod';
import type { AuthorRow, ScenarioFormValues } from './ScenarioFormValues';

/**
 * Handed out as it is to each new foreign form, so it must be copied rather than changed in place.
 */
export const NO_LICENSE: ModLicense = {
  key: null,
  version: null,
  terms: null,
  sourceUrl: null,
  evidenceUrl: null,
  streaming: null,
};

export const DEFAULT_AUTHOR_ROLE = '$author';

/** Somebody who is still to be named. */
export const blankAuthor = (): AuthorRow => ({
  userId: null,
  nickName: '',
  avatarUrl: '',
  role: DEFAULT_AUTHOR_ROLE,
});

/** A new own work is credited to whoever publishes it; an entry about somebody else's names that person. */
export function createDefaults(isForeign: boolean): ScenarioFormValues {
  // Text starts as an empty string and numbers as null. An own work starts with the key `arr`, a
  // foreign one with no key, which stands for unknown.
  return {
    originTitle: '',
    coverUrl: '',
    gameSystemId: '',
    minPlayer: null,
    maxPlayer: null,
    alias: '',
    languages: [],
    description: '',
    tags: [],
    typedTag: '',
    imageUrls: [],
    relatedLinks: [],
    authors: isForeign ? [blankAuthor()] : [],
    releaseDate: '',
    modFiles: [],
    handouts: [],
    localizations: {},
    license: isForeign ? NO_LICENSE : { ...NO_LICENSE, key: 'arr' },
    licenseConfirmed: false,
  };
}

/**
 * A bound of 0 becomes null, so [4, 0] gives at least 4 and no upper limit. A release keeps only
 * its day in UTC: the first ten characters of 2024-03-01T15:00:00.000Z are 2024-03-01.
 */
export function editDefaults(record: ModForEdit): ScenarioFormValues {
  const [minPlayer, maxPlayer] = record.playerNumber;
  return {
    originTitle: record.originTitle ?? record.title,
    coverUrl: record.coverUrl ?? '',
    gameSystemId: record.gameSystem.id,
    // Open bounds are saved as 0, which is no number of players.
    minPlayer: minPlayer || null,
    maxPlayer: maxPlayer || null,
    alias: record.alias ?? '',
    languages: record.languages,
    description: record.description ?? '',
    tags: record.tags,
    typedTag: '',
    imageUrls: record.imageUrls,
    relatedLinks: record.relatedLinks,
    authors: record.authors.map(authorRow),
    releaseDate: record.releaseDate?.toISOString().slice(0, 10) ?? '',
    modFiles: record.modFiles.map(({ name, url, size, type }) => ({ name, url, size: size ?? 0, type: type ?? '' })),
    handouts: record.handouts,
    localizations: record.localizations.reduce(withEntry, {}),
    license: record.license,
    licenseConfirmed: false,
  };
}

function authorRow(author: ModAuthor): AuthorRow {
  const { nickName, avatarUrl, role } = author;
  // Without an account there is no id to send back; the null makes `toAuthorsInput` send the name
  // instead.
  return { userId: author.isForeign ? null : author._id, nickName, avatarUrl, role };
}

/**
 * Folds the flat list of entries into one record for each language: a title and a description,
 * both in `en`, end up as two fields under `en`.
 */
function withEntry(
  localizations: ModLocalizationsInput,
  { fieldName, language, text }: ModLocalizationEntry,
): ModLocalizationsInput {
  // Entries for other fields have no place in the form and are passed over.
  if (fieldName !== 'title' && fieldName !== 'description') return localizations;
  // The first entry of a language spreads undefined, which adds nothing; later ones keep the
  // fields already gathered.
  return { ...localizations, [language]: { ...localizations[language], [fieldName]: text } };
}
