import { ScenarioDownloadScreen } from '@/features/scenarios/page/ScenarioDownloadScreen';
import { useIdParam } from '@/frame/routeParams';

export default function ScenarioDownloadRoute() {
  return <ScenarioDownloadScreen id={useIdParam()} />;
}
