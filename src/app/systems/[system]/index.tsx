import { SystemHubScreen } from '@/features/systems/SystemHubScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function SystemHubRoute() {
  return <SystemHubScreen systemId={useTextParam('system') ?? ''} />;
}
