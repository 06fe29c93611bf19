import { Redirect } from 'expo-router';
import { hubPath, isHubFacet } from '@/features/systems/hubs';
import { SystemHubScreen } from '@/features/systems/SystemHubScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function SystemFacetRoute() {
  const system = useTextParam('system') ?? '';
  const facet = useTextParam('facet') ?? '';
  return isHubFacet(facet) ? <SystemHubScreen systemId={system} view={facet} /> : <Redirect href={hubPath(system)} />;
}
