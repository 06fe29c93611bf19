import { SystemHubScreen } from '@/features/systems/SystemHubScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function SystemTagRoute() {
  return <SystemHubScreen systemId={useTextParam('system') ?? ''} view={{ tag: useTextParam('tag') ?? '' }} />;
}
