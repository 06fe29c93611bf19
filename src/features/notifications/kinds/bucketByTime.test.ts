import type { Notification } from '@/contract/notification';
import { bucketByTime } from './bucketByTime';

const at = (id: string, createdAt: Date) => ({ id, createdAt }) as Notification;

test('a heading stands over each time that has news, and midnight belongs to the day before', () => {
  const now = new Date(2026, 2, 31, 8); // two days after a night with an hour less
  const rows = bucketByTime(
    [
      at('ahead', new Date(2026, 3, 1)),
      at('dawn', new Date(2026, 2, 31, 0, 0, 0, 1)),
      at('midnight', new Date(2026, 2, 31)),
      at('sixth', new Date(2026, 2, 25, 0, 0, 0, 1)),
      at('older', new Date(2026, 2, 25)),
      at('odd', new Date(NaN)),
    ],
    now,
  );
  expect(rows.map((row) => (row.kind === 'header' ? `${row.labelKey} ${row.count}` : row.notification.id))).toEqual([
    'notification_section_today 2',
    'ahead',
    'dawn',
    'notification_section_this_week 2',
    'midnight',
    'sixth',
    'notification_section_earlier 2',
    'older',
    'odd',
  ]);
  expect(bucketByTime([at('old', new Date(2020, 1, 1))], now)).toHaveLength(2);
  expect(bucketByTime([], now)).toEqual([]);
});
