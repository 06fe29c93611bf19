/*
 * Checks what is sent when a scenario is created or updated, from one set of values that has
 * untidy spaces, an open upper bound and leftover terms. The results are also parsed by the
 * contract's own schemas, so a shape that the service would refuse fails here.
 */
import { createModInput, updateModInput } from '@/contract/mod';
import { blankAuthor, createDefaults, NO_LICENSE } from './formDefaults';
import { toCreateInput, toUpdateInput } from './saveInputs';

const license = { ...NO_LICENSE, key: 'arr', terms: 'of before' } as const;
const file = { name: 'a.pdf', url: 'https://a.example/a.pdf', size: 1, type: '' };
const values = {
  ...createDefaults(false),
  originTitle: ' Maps ',
  gameSystemId: 'coc',
  minPlayer: 4,
  authors: [
    { ...blankAuthor(), nickName: ' Ilse ', role: ' Playtest ' },
    { ...blankAuthor(), userId: '1', nickName: 'Fern' },
  ],
  releaseDate: '2024-03-01',
  modFiles: [file],
  license,
};
/**
 * What own works and entries have in common: texts are trimmed, the open bound is sent as 0, and
 * an author with an account goes by id, without the name.
 */
const shared = {
  title: 'Maps',
  originTitle: 'Maps',
  gameSystemId: 'coc',
  playerNumber: [4, 0],
  authors: [
    { nickName: 'Ilse', role: 'Playtest' },
    { userId: '1', role: '$author' },
  ],
};

test('an own work comes with its licence and files, an entry with the day of its release', () => {
  // The terms belong to no custom licence, since the key is `arr`, so they are sent as null.
  const sentLicense = { ...license, terms: null };
  expect(toCreateInput(values, false)).toEqual({ ...shared, isForeign: false, modFiles: [file], license: sentLicense });
  // The values still hold files and a licence, yet neither may appear in a new entry.
  expect(toCreateInput(values, true)).toEqual({ ...shared, isForeign: true, releaseDate: '2024-03-01' });
  for (const isForeign of [false, true]) createModInput.parse(toCreateInput(values, isForeign));
});

test('an update empties what is empty, and sends files only where they may lie', () => {
  // A foreign work under `arr` may not host files, so `modFiles` has to be absent rather than
  // empty: an absent field keeps what is stored.
  const sent = toUpdateInput('7', { ...values, releaseDate: '' }, true);
  expect(sent).toMatchObject({ ...shared, id: '7', alias: '', tags: [], releaseDate: null });
  expect(sent).not.toHaveProperty('modFiles');
  const free = { ...NO_LICENSE, key: 'cc0', sourceUrl: 'https://a.example', evidenceUrl: 'https://a.example' } as const;
  // Same values, but with a licence that lets a foreign work host files.
  expect(toUpdateInput('7', { ...values, license: free }, true).modFiles).toEqual([file]);
  updateModInput.parse(sent);
});

test('a stored licence without its version is taken back as the one that people read', () => {
  // The version is null here, taken over from `NO_LICENSE`; `toLicenseInput` fills in 4.0 and
  // leaves the streaming answer alone.
  const stored = { ...NO_LICENSE, key: 'cc-by', streaming: 'allowed' } as const;
  const sent = toUpdateInput('7', { ...values, license: stored }, false);
  expect(updateModInput.parse(sent).license).toEqual({ ...stored, version: '4.0' });
});
