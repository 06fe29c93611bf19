import { mergedRecord } from '@/frame/write/mergedRecord';
import { createDefaults, NO_LICENSE } from './formDefaults';
import type { ScenarioFormValues } from './ScenarioFormValues';
import { SCENARIO_MERGES } from './scenarioMerges';

const ho = (number: number, name: string) => ({ key: `ho${number}`, name });
const by = (nickName: string, role = '$author') => ({ userId: null, nickName, avatarUrl: '', role });
const ccBy = { ...NO_LICENSE, key: 'cc-by', version: '4.0' } as const;

test.each<[string, ...Partial<ScenarioFormValues>[]]>([
  // what was opened, what was made of it, what there is by now, and both
  ['authors', { authors: [by('Ilse')] }, { authors: [by('Ilse'), by('Fern')] }, { authors: [by('Mira'), by('Ilse')] }, { authors: [by('Mira'), by('Ilse'), by('Fern')] }],
  ['one person in two roles', { authors: [by('Ilse')] }, { authors: [by('Ilse'), by('Ilse', 'Maps')] }, { authors: [by('Ilse')] }, { authors: [by('Ilse'), by('Ilse', 'Maps')] }],
  ['the first author, mended', { authors: [by('Ilse')] }, { authors: [by('Ilsa')] }, { authors: [by('Ilse'), by('Fern')] }, { authors: [by('Ilsa'), by('Fern')] }],
  ['an author who has arrived without blanks', { authors: [] }, { authors: [by(' Ilse ')] }, { authors: [by('Ilse'), by('Fern')] }, { authors: [by(' Ilse '), by('Fern')] }],
  ['a description', { description: 'One.' }, { description: 'One!' }, { description: 'One.\n\nTwo.' }, { description: 'One!\n\nTwo.' }],
  ['other names', { alias: 'Lamp' }, { alias: 'Lamp, Light' }, { alias: 'Beacon, Lamp' }, { alias: 'Beacon, Lamp, Light' }],
  ['a handout that has arrived without a blank', { handouts: [] }, { handouts: [{ ...ho(1, ' a '), secret: true, description: 'c' }] }, { handouts: [{ ...ho(1, 'a'), description: 'c', secret: true }, ho(2, 'b')] }, { handouts: [{ ...ho(1, ' a '), description: 'c', secret: true }, ho(2, 'b')] }],
  ['name and words of a handout', { handouts: [ho(1, 'a')] }, { handouts: [ho(1, 'A')] }, { handouts: [{ ...ho(1, 'a'), description: 'b' }] }, { handouts: [{ ...ho(1, 'A'), description: 'b' }] }],
  ['handouts under the same new keys', { handouts: [ho(1, 'a')] }, { handouts: [ho(1, 'a'), ho(2, 'b'), ho(3, 'c')] }, { handouts: [ho(1, 'A'), ho(2, 'x')] }, { handouts: [ho(1, 'A'), ho(2, 'x'), ho(4, 'b'), ho(3, 'c')] }],
  ['translations', { localizations: { ja: { title: '灯' } } }, { localizations: { ja: { title: '灯', description: '夜' } } }, { localizations: { ja: { title: '灯台' }, ko: { title: '등' } } }, { localizations: { ja: { title: '灯台', description: '夜' }, ko: { title: '등' } } }],
  ['a translated description', { localizations: { ja: { description: '夜' } } }, { localizations: { ja: { description: '夜。' } } }, { localizations: { ja: { description: '夜\n灯' } } }, { localizations: { ja: { description: '夜。\n灯' } } }],
  ['a translation that was removed', { localizations: { ja: { title: '灯' } } }, { localizations: {} }, { localizations: { ja: { title: '灯' }, ko: { title: '등' } } }, { localizations: { ko: { title: '등' } } }],
  ['a licence and who may stream', { license: NO_LICENSE }, { license: { ...NO_LICENSE, streaming: 'allowed' } }, { license: ccBy }, { license: { ...ccBy, streaming: 'allowed' } }],
  ['two licences', { license: ccBy }, { license: { ...ccBy, version: '3.0' } }, { license: { ...NO_LICENSE, key: 'arr' } }, { license: { ...ccBy, version: '3.0' } }],
])('what two people did is in it: %s', (_, ...versions) => {
  const [opened, now, newest, both] = versions.map((values) => ({ ...createDefaults(true), ...values }));
  expect(mergedRecord(opened!, now!, newest!, SCENARIO_MERGES)).toEqual(both);
});
