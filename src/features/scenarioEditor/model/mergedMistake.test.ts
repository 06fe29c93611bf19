/*
 * Checks which message `mergedMistake` gives when two people's changes to one scenario come
 * together. The values come from a stored foreign scenario that has files, so hosting starts out
 * allowed and each case changes just what it is about.
 */
import type { ModForEdit } from '@/contract/mod';
import { createCallers } from '../../../../service/callers';
import { editDefaults } from './formDefaults';
import { mergedMistake } from './mergedMistake';
import type { ScenarioFormValues } from './ScenarioFormValues';

const { db, as } = createCallers();
/**
 * The files matter: they tell a list that was left alone from one with a file added.
 */
const hosted = [...db.mods.values()].find(({ isForeign, files, deletedAt }) => isForeign && files.length > 0 && !deletedAt)!;
const file = { name: 'a.pdf', url: 'https://a.example/a.pdf', size: 1, type: '' };

test.each<[string, Partial<ScenarioFormValues>, Partial<ScenarioFormValues>, string | undefined]>([
  // what one person has changed, and what another one
  ['nothing', {}, {}, undefined],
  ['more players at least than at most', { minPlayer: 4 }, { minPlayer: 4, maxPlayer: 3 }, 'edit.form.fix_errors'],
  ['nobody who wrote it', {}, { authors: [] }, 'edit.form.fix_errors'],
])('%s', async (_, own, both, mistake) => {
  const record = await as('admin').module.edit.detail({ id: hosted._id });
  const values = editDefaults(record);
  // Both sets of changes are laid over the same stored values; what differs between them is the
  // other person's part.
  expect(mergedMistake(record, { ...values, ...own }, { ...values, ...both })).toBe(mistake);
});

test('a file that was added, and a licence that was taken back', async () => {
  const record: ModForEdit = await as('admin').module.edit.detail({ id: hosted._id });
  const values = editDefaults(record);
  const added = { ...values, modFiles: [...values.modFiles, file] };
  const license = { ...record.license, key: 'arr', version: null } as const;
  // The adding side still holds the old licence, which takes files, while the merged values have
  // `arr`, which doesn't.
  expect(mergedMistake({ ...record, license }, added, { ...added, license })).toBe('edit.license.hosting_locked');
  // Without a file of one's own that is the other's business, and whoever has chosen it themselves knows.
  expect(mergedMistake({ ...record, license }, values, { ...values, license })).toBeUndefined();
  // Here the own values have `arr` too, so the clash isn't news to whoever made them.
  expect(mergedMistake(record, { ...added, license }, { ...added, license })).toBeUndefined();
});
