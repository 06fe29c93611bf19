import { ScenarioRatesScreen } from '@/features/reviews/ScenarioRatesScreen';
import { useIdParam } from '@/frame/routeParams';

export default function ScenarioRatesRoute() {
  return <ScenarioRatesScreen modId={useIdParam()} />;
}
