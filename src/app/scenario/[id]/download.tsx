import { ScenarioDownloadScreen } from '@/features/scenarios/page/ScenarioDownloadScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioDownloadRoute() {
  return <ScenarioDownloadScreen id={useIdParam()} />;
}
