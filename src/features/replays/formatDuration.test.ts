import { formatDuration } from './formatDuration';

test.each([
  [0, '0:00'],
  [59, '0:59'],
  [65, '1:05'],
  [3600, '1:00:00'],
  [36_061, '10:01:01'],
])('%i seconds read %s', (seconds, text) => {
  expect(formatDuration(seconds)).toBe(text);
});
