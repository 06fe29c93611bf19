import { oneDecimal } from './oneDecimal';

test.each([
  [7.25, '7.3'],
  [8.35, '8.4'],
  [8.349, '8.3'],
  [10, '10.0'],
])('%d reads "%s"', (value, text) => expect(oneDecimal(value)).toBe(text));
