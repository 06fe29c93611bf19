import i18n from '@/i18n/i18n';
import { modFieldList } from '../modFieldList';
import { asSnapshot, changedFields, valueText } from './changedFields';

test.each([
  ['only what differs', { title: 'A', tags: ['x'] }, { title: 'B', tags: ['x'] }, ['title']],
  ['a side that is missing', null, { mergeTargetId: 'm', mergedAt: 'then' }, ['mergeTargetId', 'mergedAt']],
  ['absent against null', { note: null }, {}, ['note']],
  ['members in another order', { at: { a: 1, b: 2 } }, { at: { b: 2, a: 1 } }, ['at']],
  ['a text in place of a snapshot', 'gone', { title: 'A' }, ['title']],
])('lists %s', (_, before, after, fields) => {
  expect(changedFields(asSnapshot(before), asSnapshot(after))).toEqual(fields);
});

test.each([
  [undefined, '—'],
  ['', '—'],
  [[], ''],
  [[2, null, true, 'x'], '2, , true, x'],
  [0, '0'],
  [[{ role: 'a' }], '[\n  {\n    "role": "a"\n  }\n]'],
])('%j reads %j', (value, text) => {
  expect(valueText(value)).toBe(text);
});

test('changed fields have one name each, old keys included, and unknown ones none', () => {
  const t = i18n.getFixedT('en', 'people');
  expect(modFieldList(t, ['tags', 'cnTitle', 'viewCount', 'title', 'moduleRule', 'mergedAt', 'mergeTargetId'])).toBe(
    'tags, title, game system, merge',
  );
  expect(modFieldList(t, ['viewCount'])).toBe('');
});
