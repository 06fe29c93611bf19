import { ScenarioEditScreen } from '@/features/scenarioEditor/ScenarioEditScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioEditRoute() {
  return <ScenarioEditScreen id={useIdParam()} />;
}
