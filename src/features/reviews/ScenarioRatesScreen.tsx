import { useAppSettings } from '@/platform/appSettings';
import { HiddenRates } from './list/HiddenRates';
import { RatesList } from './list/RatesList';

/** All reviews of one scenario. */
export function ScenarioRatesScreen({ modId }: { modId: string }) {
  const { showReviews } = useAppSettings();
  return showReviews ? <RatesList modId={modId} /> : <HiddenRates />;
}
