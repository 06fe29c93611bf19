import { TopicComposeScreen } from '@/features/topics/TopicComposeScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function TopicComposeRoute() {
  return <TopicComposeScreen editId={useTextParam('editId')} modId={useTextParam('modId')} />;
}
