import { useQuery, useQueryClient } from '@tanstack/react-query';
import { useEffect } from 'react';
import { apiHooks } from '@/frame/api/apiHooks';
import { keyValueStorage } from '@/platform/keyValueStorage';
import { useClock } from '@/ui/format/useClock';

// When this device last opened the timeline of a scenario or a hashtag, so that the way there can show a dot for
// new posts. The markers belong to the device, whoever is signed in.

export const scenarioTimelineId = (modId: string) => `mod:${modId}`;

/** The device's storage takes few characters in its keys, and hashtags come in every script. */
export function tagTimelineId(tag: string): string {
  return `tag:${Array.from(tag.toLowerCase(), (character) => character.codePointAt(0)!.toString(16)).join('-')}`;
}

/** In milliseconds; 0 for never. */
export async function readSeen(id: string): Promise<number> {
  return Number((await keyValueStorage.getItem(storageKey(id))) ?? 0);
}

/** For the page of a timeline. Dots on the screens beneath go out at once. */
export function useMarkTimelineSeen(id: string) {
  const queryClient = useQueryClient();
  useEffect(() => {
    const now = Date.now();
    keyValueStorage.setItem(storageKey(id), String(now)).catch(() => undefined);
    queryClient.setQueryData(cacheKey(id), now);
  }, [id, queryClient]);
}

/** Whether a timeline has posts that this device has not seen. */
export function useTimelineHasNew(id: string, lastStatusAt?: Date | string | null): boolean {
  const { data: seenAt } = useQuery({
    queryKey: cacheKey(id),
    // A page that opens while this is being read marks its visit first; the stored time must not undo that.
    queryFn: async ({ client, queryKey }) => Math.max(await readSeen(id), client.getQueryData<number>(queryKey) ?? 0),
    staleTime: Infinity,
  });
  const latest = lastStatusAt == null ? NaN : new Date(lastStatusAt).getTime();
  return useClock(() => seenAt !== undefined && isNews(latest, seenAt, Date.now()));
}

const WEEK = 7 * 24 * 60 * 60_000;

/** Posts older than a week are none, seen or not. */
export const isNews = (latest: number, seenAt: number, now: number) => latest > now - WEEK && latest > seenAt;

export function useScenarioTimelineHasNew(modId: string): boolean {
  const { data } = apiHooks.v2.timeline.modLatest.useQuery({ modId });
  return useTimelineHasNew(scenarioTimelineId(modId), data?.lastStatusAt);
}

const storageKey = (id: string) => `timeline_seen_${id.replace(/[^A-Za-z0-9_.-]/g, '_')}`;

const cacheKey = (id: string) => ['timeline-seen', id];
