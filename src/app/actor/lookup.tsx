import { ActorLookupScreen } from '@/features/statuses/ActorLookupScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function ActorLookupRoute() {
  const handle = useTextParam('handle') ?? '';
  return <ActorLookupScreen key={handle} handle={handle.replace(/^@/, '')} />;
}
