import { isRemoteHandle } from './searchTabs';

test.each([
  ['mira@example.social', true],
  [' @mira@social.example.social ', true],
  ['mira@localhost', false],
  ['mira', false],
  ['@mira', false],
  ['@mira@example.social@x', false],
  ['mira lee@example.social', false],
  ['mira@example.', false],
])('"%s" may be somebody on another server: %p', (text, expected) => {
  expect(isRemoteHandle(text)).toBe(expected);
});
