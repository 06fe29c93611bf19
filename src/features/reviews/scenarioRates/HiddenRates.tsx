import { useTranslation } from 'react-i18next';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Screen } from '@/ui/screen/Screen';

/** For people who have switched reviews off. */
export function HiddenRates() {
  const { t } = useTranslation('scenario');
  return (
    <Screen title={t('rates.title')}>
      <EmptyState title={t('rates.hiddenBySettings')} />
    </Screen>
  );
}
