import { useTranslation } from 'react-i18next';
import type { RateView as RateViewValue } from '@/contract/rate';
import { RateView } from '../rateVocabulary';
import { writeLastRateView } from './rateDrafts';
import { Segmented } from './Segmented';

interface ViewSegmentedProps {
  value: RateViewValue;
  onChange: (view: RateViewValue) => void;
}

/** From which seat they played. The next review will start with the same. */
export function ViewSegmented({ value, onChange }: ViewSegmentedProps) {
  const { t } = useTranslation('scenario');
  const choose = (view: RateViewValue) => {
    writeLastRateView(view);
    onChange(view);
  };
  return (
    <Segmented
      options={[
        { value: RateView.PL, label: t('Rate.view_pl') },
        { value: RateView.KP, label: t('Rate.view_kp') },
        { value: RateView.OB, label: t('Rate.view_ob') },
      ]}
      value={value}
      onChange={choose}
    />
  );
}
