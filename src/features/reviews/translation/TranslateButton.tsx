import Languages from 'lucide-react-native/icons/languages';
import { useTranslation } from 'react-i18next';
import { getLanguageLabel } from '@/i18n/getLanguageLabel';
import { IconTextButton } from '../item/IconTextButton';
import type { RateTranslation } from './useRateTranslation';

export function TranslateButton({ translation }: { translation: RateTranslation }) {
  const label = useLabel(translation);
  return (
    <IconTextButton
      icon={Languages}
      iconSize={16}
      text={label}
      isBusy={translation.isTranslating}
      onPress={translation.toggle}
    />
  );
}

function useLabel({ isError, isTranslated, targetLanguage }: RateTranslation) {
  const { t } = useTranslation(['translation', 'scenario']);
  if (isError) return t('scenario:Rate.translate_error');
  if (isTranslated) return t('scenario:Rate.show_original');
  return t('scenario:Rate.translate_to', { language: getLanguageLabel(targetLanguage, t) });
}
