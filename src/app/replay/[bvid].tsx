import { ReplayDetailScreen } from '@/features/replays/ReplayDetailScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function ReplayRoute() {
  return <ReplayDetailScreen bvid={useTextParam('bvid') ?? ''} />;
}
