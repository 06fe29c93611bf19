import { PlayDetailScreen } from '@/features/plays/PlayDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function PlayRoute() {
  return <PlayDetailScreen id={useIdParam()} />;
}
