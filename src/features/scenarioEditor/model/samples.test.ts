/*
 * Runs the sample scenarios through the way from stored record to form and back. The first test
 * expects no changes from an untouched form; the second empties what may be empty, saves, and
 * reads the record again.
 */
import { createCallers } from '../../../../service/callers';
import { editDefaults } from './formDefaults';
import { toChanges } from './saveInputs';

const { db, as } = createCallers();
const { edit, update } = as('admin').module;
/**
 * Deleted and merged scenarios are left out.
 */
const ids = [...db.mods.values()].filter((mod) => !mod.deletedAt && !mod.merge).map(({ _id }) => _id);

test('a scenario that is opened and saved as it is stays as it is', async () => {
  for (const id of ids) {
    const record = await edit.detail({ id });
    expect(toChanges(record, editDefaults(record))).toBeNull();
  }
});

test('what one removes is gone', async () => {
  const nothing = {
    alias: '',
    description: '',
    coverUrl: '',
    releaseDate: '',
    minPlayer: null,
    maxPlayer: null,
    tags: [],
    languages: [],
    imageUrls: [],
    relatedLinks: [],
    handouts: [],
    modFiles: [],
    localizations: {},
  };
  for (const id of ids) {
    const record = await edit.detail({ id });
    const emptied = { ...editDefaults(record), ...nothing };
    // `toChanges` gives null for a sample that is already this empty; spreading null adds nothing,
    // and the update carries the id alone.
    await update({ id, ...toChanges(record, emptied) });
    expect(editDefaults(await edit.detail({ id }))).toEqual(emptied);
  }
});
