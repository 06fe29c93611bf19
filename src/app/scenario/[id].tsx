import { ScenarioDetailScreen } from '@/features/scenarios/page/ScenarioDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioRoute() {
  return <ScenarioDetailScreen id={useIdParam()} />;
}
