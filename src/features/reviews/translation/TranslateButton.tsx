import Languages from 'lucide-react-native/icons/languages';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { getLanguageLabel } from '@/features/scenarios/getLanguageLabel';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import type { RateTranslation } from './useRateTranslation';

export function TranslateButton({ translation }: { translation: RateTranslation }) {
  const { colors } = useTheme();
  const label = useLabel(translation);
  return (
    <Pressable
      role="button"
      disabled={translation.isTranslating}
      aria-busy={translation.isTranslating}
      hitSlop={8}
      onPress={translation.toggle}
      className="flex-row items-center gap-1.5"
    >
      <Languages size={16} color={colors.mutedForeground} />
      <Text size="sm" className="shrink text-muted-foreground">
        {label}
      </Text>
    </Pressable>
  );
}

function useLabel({ isError, isTranslated, targetLanguage }: RateTranslation) {
  const { t } = useTranslation();
  if (isError) return t('scenario:Rate.translate_error');
  if (isTranslated) return t('scenario:Rate.show_original');
  return t('scenario:Rate.translate_to', { language: getLanguageLabel(targetLanguage, t) });
}
