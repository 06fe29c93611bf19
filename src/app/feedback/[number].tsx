import { FeedbackDetailScreen } from '@/features/community/FeedbackDetailScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function FeedbackDetailRoute() {
  return <FeedbackDetailScreen number={useTextParam('number') ?? ''} />;
}
