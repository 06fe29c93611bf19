import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { device } from '../../../test/standIn';
import { isNews, scenarioTimelineId, tagTimelineId, useMarkTimelineSeen, useTimelineHasNew } from './seenMarkers';

const DAY = 24 * 60 * 60_000;

test('one marker for all ways to write a hashtag, in any script', () => {
  expect(tagTimelineId('TRPG')).toBe(tagTimelineId('trpg'));
  expect(tagTimelineId('克苏鲁')).toBe('tag:514b-82cf-9c81');
  expect(tagTimelineId('😀')).toBe('tag:1f600');
});

test('news are younger than a week and than the last visit', () => {
  const now = Date.now();
  const cases = [
    [now - 3 * DAY, 0],
    [now - 8 * DAY, 0],
    [now - DAY, now - DAY],
    [now, NaN],
  ] as const;
  expect(cases.map(([latest, seenAt]) => isNews(latest, seenAt, now))).toEqual([true, false, false, false]);
});

test('opening a timeline puts out the dot beneath, for this device and the next start', async () => {
  const id = scenarioTimelineId('abc');
  const lastStatusAt = new Date(Date.now() - DAY);
  const Dot = () => <Text>{useTimelineHasNew(id, lastStatusAt) ? 'new posts' : 'nothing new'}</Text>;
  const Timeline = () => {
    useMarkTimelineSeen(id);
    return null;
  };
  const page = (isOpen: boolean) => (
    <QueryClientProvider client={queryClient}>
      <Dot />
      {isOpen && <Timeline />}
    </QueryClientProvider>
  );
  const queryClient = new QueryClient({ defaultOptions: { queries: { gcTime: Infinity } } });
  const { rerender } = await render(page(false));
  await screen.findByText('new posts');
  await act(() => rerender(page(true)));
  await screen.findByText('nothing new');
  expect(Number(device.get('timeline_seen_mod_abc'))).toBeGreaterThan(Date.now() - 10_000);
});
