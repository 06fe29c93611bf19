import { TimelineScreen } from '@/features/statuses/TimelineScreen';

export default function LocalTimelineRoute() {
  return <TimelineScreen initial="local" />;
}
