import { ActorProfileScreen } from '@/features/statuses/ActorProfileScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ActorRoute() {
  return <ActorProfileScreen actorId={useIdParam()} />;
}
