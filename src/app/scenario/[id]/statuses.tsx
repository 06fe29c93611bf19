import { ScenarioStatusesScreen } from '@/features/statuses/ScenarioStatusesScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioStatusesRoute() {
  return <ScenarioStatusesScreen id={useIdParam()} />;
}
