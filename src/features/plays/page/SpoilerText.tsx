import EyeOff from 'lucide-react-native/icons/eye-off';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

/** Folded until somebody wants to know. */
export function SpoilerText({ text }: { text: string }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isRevealed, setIsRevealed] = useState(false);
  if (isRevealed) {
    return (
      <Text size="sm" className="leading-[21px] text-ink-500">
        {text}
      </Text>
    );
  }
  return (
    <Pressable
      role="button"
      hitSlop={4}
      onPress={() => setIsRevealed(true)}
      className="flex-row items-center gap-1.5 rounded-lg bg-muted p-2.5"
    >
      <EyeOff size={14} color={colors.ink700} />
      <Text weight="semibold" className="shrink text-[13px] text-ink-700">
        {t('play.spoiler_show')}
      </Text>
    </Pressable>
  );
}
