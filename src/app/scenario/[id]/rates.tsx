import { ScenarioRatesScreen } from '@/features/reviews/ScenarioRatesScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ScenarioRatesRoute() {
  return <ScenarioRatesScreen modId={useIdParam()} />;
}
