import { TimelineScreen } from '@/features/statuses/TimelineScreen';

export default function HomeTimelineRoute() {
  return <TimelineScreen initial="home" />;
}
