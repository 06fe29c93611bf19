import {
  canHostModFiles,
  ccChoiceOf,
  ccDeedUrl,
  ccLicenseFor,
  ccLicenseLabel,
  isCcLicense,
} from './licenseRules';

test.each([
  [true, 'yes', 'cc-by'],
  [true, 'share-alike', 'cc-by-sa'],
  [true, 'no', 'cc-by-nd'],
  [false, 'yes', 'cc-by-nc'],
  [false, 'share-alike', 'cc-by-nc-sa'],
  [false, 'no', 'cc-by-nc-nd'],
] as const)('commercial use %s and changes "%s" are %s, and back', (commercial, adapt, key) => {
  expect(ccLicenseFor({ commercial, adapt })).toBe(key);
  expect(ccChoiceOf(key)).toEqual({ commercial, adapt });
});

test.each([
  ['cc0', '3.0', 'CC0 1.0', '/publicdomain/zero/1.0/'],
  ['cc-by-nc-sa', '3.0', 'CC BY-NC-SA 3.0', '/licenses/by-nc-sa/3.0/'],
  ['cc-by', null, 'CC BY 4.0', '/licenses/by/4.0/'],
  ['arr', null, null, null],
  ['custom', null, null, null],
  [null, null, null, null],
])('%s %s is called "%s"', (key, version, label, path) => {
  const deed = ccDeedUrl({ key, version });
  expect(ccLicenseLabel({ key, version })).toBe(label);
  expect(deed && new URL(deed).pathname).toBe(path);
  expect(isCcLicense(key)).toBe(label !== null);
});

const statement = { sourceUrl: 'https://example.com/terms', evidenceUrl: 'https://example.com/proof.png' };

test.each([
  ['an own work', false, { key: null }, true],
  ["another's free work with a proof", true, { key: 'cc-by', ...statement }, true],
  ["another's free work without a proof", true, { ...statement, key: 'cc-by', evidenceUrl: '' }, false],
  ["another's work with terms of its own", true, { key: 'custom', ...statement }, false],
])('files of %s may be hosted or not', (_, isForeign, license, expected) => {
  expect(canHostModFiles(isForeign, license)).toBe(expected);
});
