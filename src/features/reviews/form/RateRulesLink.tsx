import CircleHelp from 'lucide-react-native/icons/circle-question-mark';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { Text } from '@/ui/Text';
import { RateRulesText } from './RateRulesText';

export function RateRulesLink() {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const [isOpen, setIsOpen] = useState(false);
  return (
    <>
      <Pressable
        role="button"
        hitSlop={6}
        onPress={() => setIsOpen(true)}
        className="flex-row items-center gap-1.5 self-start"
      >
        <CircleHelp size={14} color={colors.mutedForeground} />
        <Text size="xs" className="text-muted-foreground underline">
          {t('RateRules.title')}
        </Text>
      </Pressable>
      <ContentSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('RateRules.title')} height="85%">
        <RateRulesText />
      </ContentSheet>
    </>
  );
}
