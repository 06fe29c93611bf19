import { ScenarioDetailScreen } from '@/features/scenarios/page/ScenarioDetailScreen';
import { useIdParam } from '@/frame/routeParams';

export default function ScenarioRoute() {
  return <ScenarioDetailScreen id={useIdParam()} />;
}
