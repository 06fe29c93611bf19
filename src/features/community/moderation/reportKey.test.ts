import type { ReportQueueItem } from '@/contract/report';
import { reportKey } from './queries';

const caseOf = (...days: number[]) =>
  ({
    targetName: 'Rate',
    targetId: '1',
    reports: days.map((day) => ({ createdAt: new Date(2026, 0, day) })),
  }) as ReportQueueItem;

test('a further report joins its case, and one after a decision begins another, with no old reply', () => {
  expect(reportKey(caseOf(5, 2))).toBe(reportKey(caseOf(2)));
  expect(reportKey(caseOf(5))).not.toBe(reportKey(caseOf(2)));
});
