import { ScenarioEditScreen } from '@/features/editing/ScenarioEditScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioEditRoute() {
  return <ScenarioEditScreen id={useIdParam()} />;
}
