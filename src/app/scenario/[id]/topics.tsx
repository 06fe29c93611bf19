import { ScenarioTopicsScreen } from '@/features/topics/ScenarioTopicsScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioTopicsRoute() {
  return <ScenarioTopicsScreen modId={useIdParam()} />;
}
