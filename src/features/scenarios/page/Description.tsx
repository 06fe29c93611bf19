import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { ContentSheet } from '@/ui/overlay/ContentSheet';
import { Text } from '@/ui/Text';

/** The beginning of the description; a press shows all of it. It is plain text, whatever it looks like. */
export function Description({ text }: { text: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Pressable role="button" onPress={() => setIsOpen(true)} className="gap-1.5 active:opacity-70">
      <Text numberOfLines={4} color={colors.ink700} className="text-[15px] leading-[26px]">
        {text}
      </Text>
      <Text weight="semibold" color={colors.textAccent} className="text-[14px]">
        {t('common.expand')}
      </Text>
      <ContentSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('scenario.fullDescription')}>
        <Text selectable className="text-[16px] leading-7">
          {text}
        </Text>
      </ContentSheet>
    </Pressable>
  );
}
