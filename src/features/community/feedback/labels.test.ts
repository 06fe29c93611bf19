import type { GithubIssue } from '@/contract/feedback';
import { textColorOn, visibleLabels } from './labels';
import { mostWanted } from './mostWanted';

test.each([
  ['ffffff', '#000000'],
  ['000000', '#ffffff'],
  ['808080', '#000000'],
  ['7f7f7f', '#ffffff'],
  ['d73a4a', '#ffffff'],
])('on %s stands %s', (ground, text) => {
  expect(textColorOn(ground)).toBe(text);
});

test('only labels that say something show', () => {
  const labels = ['bug', { color: 'cccccc' }, { name: '' }, { name: 'from:site' }, { name: 'map' }, { name: 'bug' }];
  expect(visibleLabels(labels).map(({ name }) => name)).toEqual(['map', 'bug']);
});

test('the most wanted come first, and equal ones as they came', () => {
  const issue = (number: number, votes?: number) =>
    ({ number, reactions: votes === undefined ? undefined : { '+1': votes } }) as GithubIssue;
  const issues = [issue(1, 5), issue(2, 9), issue(3), issue(4, 9), issue(5, 2)];
  expect(mostWanted(issues, 3).map(({ number }) => number)).toEqual([2, 4, 1]);
  expect(mostWanted(issues, 5).at(-1)!.number).toBe(3);
});
