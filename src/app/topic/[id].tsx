import { TopicDetailScreen } from '@/features/topics/TopicDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function TopicRoute() {
  return <TopicDetailScreen id={useIdParam()} />;
}
