import { blankAuthor, createDefaults, NO_LICENSE } from './formDefaults';
import type { ScenarioFormValues } from './ScenarioFormValues';
import { validateScenario } from './validateScenario';

const REQUIRED = 'edit.form.validation_required';
const BAD_URL = 'edit.form.validation_invalid_url';
const EVIDENCE = 'edit.license.evidence_required';
const CONFIRM = 'edit.license.confirm_required';

const own = { isForeign: false, initialLicenseKey: 'arr' } as const;
const entry = { isForeign: true, initialLicenseKey: null } as const;
const file = { name: 'a.pdf', url: 'https://a.example/a.pdf', size: 1, type: '' };
const ccBy = { ...NO_LICENSE, key: 'cc-by', version: '4.0' } as const;
const source = 'https://a.example';

const filledIn = ({ isForeign }: { isForeign: boolean }): ScenarioFormValues => ({
  ...createDefaults(isForeign),
  originTitle: 'Maps',
  gameSystemId: 'coc',
  authors: isForeign ? [{ ...blankAuthor(), nickName: 'Ilse' }] : [],
});

test('a new form lacks what nobody can do without', () => {
  expect(validateScenario(createDefaults(false), own)).toEqual({ originTitle: REQUIRED, gameSystemId: REQUIRED });
  expect(validateScenario(createDefaults(true), entry)).toEqual({
    originTitle: REQUIRED,
    gameSystemId: REQUIRED,
    'authors.0': REQUIRED,
  });
});

test.each<[string, typeof own | typeof entry, Partial<ScenarioFormValues>, object]>([
  ['an own work without more', own, {}, {}],
  ['more players at least than at most', own, { minPlayer: 4, maxPlayer: 2 }, { maxPlayer: 'edit.form.validation_max_player_gte_min' }],
  ['an open end', own, { minPlayer: 4 }, {}],
  ['a cover from the device', own, { coverUrl: 'file:///a.png' }, { coverUrl: BAD_URL }],
  ['a link without an address before one without a name', own, { relatedLinks: [{ name: 'a', url: 'a' }, { name: ' ', url: source }] }, { 'relatedLinks.0': BAD_URL, 'relatedLinks.1': REQUIRED }],
  ['a link without an address', own, { relatedLinks: [{ name: 'a', url: '' }] }, { 'relatedLinks.0': BAD_URL }],
  ['a thirteenth month', entry, { releaseDate: '2024-13-01' }, { releaseDate: 'edit.form.validation_date' }],
  ['a nameless handout', own, { handouts: [{ key: 'ho1', name: ' ' }] }, { 'handouts.0': 'edit.handout.handout_name_required' }],
  ['an entry by nobody', entry, { authors: [] }, { authors: 'edit.form.authors_required' }],
  ['a member without a name', entry, { authors: [{ ...blankAuthor(), userId: '1' }] }, {}],
  ['an author without a role', own, { authors: [{ ...blankAuthor(), nickName: 'Ilse', role: ' ' }] }, { 'authors.0': REQUIRED }],
  ['terms that say nothing', own, { license: { ...NO_LICENSE, key: 'custom', terms: ' ' } }, { 'license.terms': REQUIRED }],
  ['a new free licence', own, { license: ccBy }, { licenseConfirmed: CONFIRM }],
  ['a confirmed one', own, { license: ccBy, licenseConfirmed: true }, {}],
  ['a licence without its source', entry, { license: ccBy }, { 'license.sourceUrl': REQUIRED }],
  ['hosted files without proof', entry, { license: { ...ccBy, sourceUrl: source }, modFiles: [file] }, { 'license.evidenceUrl': EVIDENCE }],
  ['files that are not hosted', entry, { license: { ...NO_LICENSE, key: 'arr', sourceUrl: source }, modFiles: [file] }, {}],
  ['a bad source of no licence', entry, { license: { ...NO_LICENSE, sourceUrl: 'booth' } }, { 'license.sourceUrl': BAD_URL }],
])('%s', (_, context, changes, errors) => {
  expect(validateScenario({ ...filledIn(context), ...changes }, context)).toEqual(errors);
});
