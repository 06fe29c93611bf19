import { TimelineScreen } from '@/features/statuses/TimelineScreen';

export default function FederatedTimelineRoute() {
  return <TimelineScreen initial="federated" />;
}
