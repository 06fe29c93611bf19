import { act, render, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import type { StatusView } from '@/contract/status';
import { FeedbackComments } from '@/features/community/feedback/FeedbackComments';
import { StatusHeader } from '@/features/statuses/card/StatusHeader';
import i18n from '@/i18n/i18n';

jest.mock('expo-router', () => ({ useRouter: () => ({ push: jest.fn() }) }));

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
const NOW = new Date('2026-03-14T22:00:00Z');

beforeEach(async () => {
  await i18n.changeLanguage('en');
  jest.useFakeTimers({ now: NOW });
});
afterEach(() => jest.useRealTimers());

/** A sleeping phone counts no minutes. */
function sleep(time: number) {
  const [, onAppState] = jest.mocked(AppState.addEventListener).mock.calls.at(-1)!;
  onAppState('background');
  jest.setSystemTime(Date.now() + time);
  onAppState('active');
}

const createdAt = NOW.toISOString();
const status = { account: null, emojis: [], visibility: 'public', createdAt } as unknown as StatusView;
const comment = { id: 1, body: 'Seen here, too.', html_url: '', created_at: createdAt, user: null };

test.each([
  ['post', <StatusHeader key="" status={status} size="feed" />],
  ['list of comments', <FeedbackComments key="" comments={[comment]} />],
])('a %s tells its age as time goes by, and in the language of the app', async (_name, drawn) => {
  await render(drawn);
  expect(screen.getByText(/Just now$/)).toBeTruthy();
  await act(() => jest.advanceTimersByTime(40 * MINUTE));
  expect(screen.getByText(/40\sminutes ago$/u)).toBeTruthy();
  await act(() => sleep(9 * HOUR));
  expect(screen.getByText(/9\shours ago$/u)).toBeTruthy();
  await act(() => i18n.changeLanguage('ja'));
  expect(screen.getByText(/9時間前$/)).toBeTruthy();
});
