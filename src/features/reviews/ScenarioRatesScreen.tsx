import { useAppSettings } from '@/platform/appSettings';
import { HiddenRates } from './scenarioRates/HiddenRates';
import { ScenarioRatesList } from './scenarioRates/ScenarioRatesList';

/** All reviews of one scenario. */
export function ScenarioRatesScreen({ modId }: { modId: string }) {
  const { showReviews } = useAppSettings();
  return showReviews ? <ScenarioRatesList modId={modId} /> : <HiddenRates />;
}
