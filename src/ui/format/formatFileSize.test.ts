import { formatFileSize } from './formatFileSize';

test.each([
  [1_572_864, '1.5 MB'],
  [1_048_575, '1,024 kB'],
  [1000, '1 kB'],
  [0, '0 kB'],
])('%d bytes are %s', (bytes, text) => {
  expect(formatFileSize('en', bytes)).toBe(text);
});
