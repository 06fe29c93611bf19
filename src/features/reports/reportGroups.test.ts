import { REPORT_CLASSIFICATIONS } from '@/contract/report';
import texts from '@/i18n/en/forum.json';
import { reportClassificationLabelKey } from './reportGroups';

test('every reason has a text, but for those that only the service gives', () => {
  const isNamed = (classification: string) => (reportClassificationLabelKey(classification) ?? '') in texts;
  expect(REPORT_CLASSIFICATIONS.filter((classification) => !isNamed(classification))).toEqual([
    'gamble',
    'personalattack',
    'invalid',
    'shilling',
  ]);
  expect(reportClassificationLabelKey('spoiler')).toBe('report_spoiler');
  expect(reportClassificationLabelKey('toString')).toBeNull();
});
