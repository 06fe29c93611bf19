import type { Rate } from '@/contract/rate';
import type { TopicListItem } from '@/contract/topic';

export type LatestEntry = { kind: 'rate'; data: Rate } | { kind: 'topic'; data: TopicListItem };

const MOST = 12;

/** Reviews and topics as one timeline, the newest first. Of two from one moment the review comes first. */
export function latestEntries(rates: Rate[] = [], topics: TopicListItem[] = []): LatestEntry[] {
  return [
    ...rates.map((data) => ({ kind: 'rate', data }) as const),
    ...topics.map((data) => ({ kind: 'topic', data }) as const),
  ]
    .sort((one, other) => other.data.createdAt.getTime() - one.data.createdAt.getTime())
    .slice(0, MOST);
}
