import { hasAnyInput, hasChanges } from './unsavedChanges';

test.each([
  [{ a: 'x' }, { a: 'x', b: 'y' }, false],
  [{ a: 'x' }, {}, true],
  [{ a: 1 }, { a: '1' }, true],
  [{ a: [] }, { a: [] }, true],
])('%j after %j: changed is %s', (values, initial, changed) => {
  expect(hasChanges(values, initial)).toBe(changed);
});

test('a space is input too', () => {
  expect(hasAnyInput({ old: '', next: '' })).toBe(false);
  expect(hasAnyInput({ old: '', next: ' ' })).toBe(true);
});
