import type { ModLicense } from '@/contract/license';
import { canHostModFiles, isCcByLicense } from '@/contract/licenseRules';
import type { CreateModInput, ModAuthorInput, ModForEdit, UpdateModInput } from '@/contract/mod';
import { changesOf } from '@/frame/write/changes';
import { editDefaults } from './formDefaults';
import type { AuthorRow, ScenarioFormValues } from './ScenarioFormValues';

export function toCreateInput(values: ScenarioFormValues, isForeign: boolean): CreateModInput {
  const { gameSystemId, alias, description, coverUrl, releaseDate, localizations } = values;
  return {
    isForeign,
    ...sharedFields(values),
    gameSystemId,
    ...(isForeign
      ? releaseDate && { releaseDate }
      : { modFiles: values.modFiles, license: toLicenseInput(values.license) }),
    ...(alias && { alias }),
    ...(description && { description }),
    ...(coverUrl && { coverUrl }),
    ...unlessEmpty('authors', toAuthorsInput(values.authors)),
    ...unlessEmpty('imageUrls', values.imageUrls),
    ...unlessEmpty('tags', values.tags),
    ...unlessEmpty('relatedLinks', values.relatedLinks),
    ...unlessEmpty('languages', values.languages),
    ...(!isEmpty(localizations) && { localizations }),
  };
}

export function toUpdateInput(id: string, values: ScenarioFormValues, isForeign: boolean): UpdateModInput {
  const { modFiles, localizations } = values;
  const license = toLicenseInput(values.license);
  return {
    id,
    ...sharedFields(values),
    gameSystemId: values.gameSystemId,
    alias: values.alias,
    description: values.description,
    coverUrl: values.coverUrl,
    imageUrls: values.imageUrls,
    tags: values.tags,
    relatedLinks: values.relatedLinks,
    languages: values.languages,
    handouts: values.handouts,
    authors: toAuthorsInput(values.authors),
    releaseDate: values.releaseDate || null,
    ...(canHostModFiles(isForeign, license) && { modFiles }),
    license,
    ...(!isEmpty(localizations) && { localizations }),
  };
}

/**
 * Only what is to become different; null when nothing is. The rest stays as it is stored, also where the form shows less of
 * it: a title beside the one of origin, the hour of a release.
 */
export function toChanges(record: ModForEdit, values: ScenarioFormValues): UpdateModInput | null {
  const stored = editDefaults(record);
  const after = toUpdateInput(record._id, values, record.isForeign);
  // An absent field keeps what is stored, so what was emptied has to be said.
  if (!isEmpty(stored.localizations)) after.localizations ??= {};
  if (stored.modFiles.length > 0 && values.modFiles.length === 0) after.modFiles = [];
  const changes = changesOf(toUpdateInput(record._id, stored, record.isForeign), after);
  return isEmpty(changes) ? null : { ...changes, id: record._id };
}

export function toAuthorsInput(rows: readonly AuthorRow[]): ModAuthorInput[] {
  return rows.map(({ userId, nickName, role }) =>
    userId ? { userId, role: role.trim() } : { nickName: nickName.trim(), role: role.trim() },
  );
}

function sharedFields({ originTitle, minPlayer, maxPlayer }: ScenarioFormValues) {
  const title = originTitle.trim();
  const playerNumber: [number, number] = [minPlayer ?? 0, maxPlayer ?? 0];
  return { title, originTitle: title, playerNumber };
}

/**
 * Terms that were typed before another licence was chosen stay in the form and go no further. A stored licence may lack its
 * version, and is shown as 4.0; without any it would be refused.
 */
const toLicenseInput = (license: ModLicense) => ({
  ...license,
  version: isCcByLicense(license.key) ? (license.version ?? '4.0') : null,
  terms: license.key === 'custom' ? (license.terms?.trim() ?? null) : null,
});

const isEmpty = (record: object) => Object.keys(record).length === 0;

const unlessEmpty = <Name extends string, Item>(name: Name, list: Item[]) =>
  (list.length > 0 ? { [name]: list } : {}) as Partial<Record<Name, Item[]>>;
