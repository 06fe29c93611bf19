import { fireEvent, render, screen } from '@testing-library/react-native';
import type { TopicListItem } from '@/contract/topic';
import '@/i18n/i18n';
import { TopicCard } from './TopicCard';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ useRouter: () => ({ push: mockPush }) }));

const topic = (given: Partial<TopicListItem>): TopicListItem => ({
  _id: 'lamp',
  title: 'Who held the lamp?',
  excerpt: '',
  isSpoiler: false,
  isNSFW: false,
  isHighlight: false,
  readCount: 0,
  commentCount: 0,
  likeCount: 0,
  createdAt: new Date(),
  lastCommentedAt: null,
  author: { _id: 'mira', nickName: 'Mira', avatarUrl: '' },
  relatedMods: [],
  ...given,
});

test('a card shows an ending only to those who ask for it, and only that one', async () => {
  const { rerender } = await render(<TopicCard topic={topic({ isSpoiler: true, excerpt: 'The **keeper** did.' })} />);
  expect(screen.queryByText('The keeper did.')).toBeNull();
  await fireEvent.press(screen.getByText(/\[Show\]$/));
  expect(screen.getByText('The keeper did.')).toBeOnTheScreen();
  expect(mockPush).not.toHaveBeenCalled();

  // A list draws its next topic with the same card.
  await rerender(<TopicCard topic={topic({ _id: 'log', isSpoiler: true, excerpt: 'The goose did.' })} />);
  expect(screen.queryByText('The goose did.')).toBeNull();
  expect(screen.getByText(/\[Show\]$/)).toBeOnTheScreen();
});

test.each([
  ['![The map](https://a.example/map.png)', null],
  ['Slow start.\n<details><summary>End</summary>\nThe goose did.\n</details>\nPlay it.', 'Slow start. Play it.'],
  ['Slow start.\n<details><summary>End</summary>\nThe goose d', 'Slow start.'],
])('of %j, as cut by the service, a card shows %j', async (excerpt, shown) => {
  await render(<TopicCard topic={topic({ excerpt })} />);
  if (shown) expect(screen.getByText(shown)).toBeOnTheScreen();
  expect(screen.queryByText(/goose|map/)).toBeNull();
});
