import { cutText, firstCharacter, getInitials, truncateText } from './textHelpers';

test('no cut leaves half an emoji behind', () => {
  expect([firstCharacter('🦊 Fox'), firstCharacter('')]).toEqual(['🦊', '']);
  expect(['🦊x', 'a🦊', 'Alice'].map((name) => cutText(name, 2))).toEqual(['🦊', 'a', 'Al']);
  expect(getInitials('🦊  fox  okafor')).toBe('🦊F');
});

test('a text is cut only when it is too long, and then keeps to its length', () => {
  expect([truncateText('0123456789', 10), truncateText('0123456789', 8)]).toEqual(['0123456789', '01234...']);
});
