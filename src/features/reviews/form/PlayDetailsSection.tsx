import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { PlayDetailsPicker, type PlayDetails } from './PlayDetailsPicker';

interface PlayDetailsSectionProps {
  value: PlayDetails;
  onChange: (changes: Partial<PlayDetails>) => void;
}

/** Closed until asked for, unless there is something in it already. */
export function PlayDetailsSection({ value, onChange }: PlayDetailsSectionProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const count = [value.playDuration, value.playMode, value.difficulty].filter((detail) => detail !== null).length;
  const [isOpen, setIsOpen] = useState(count > 0);
  const Chevron = isOpen ? ChevronUp : ChevronDown;
  return (
    <View className="gap-3">
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={8}
        onPress={() => setIsOpen(!isOpen)}
        className="flex-row items-center justify-between"
      >
        <Text weight="semibold" className="text-[13px] text-ink-500">
          {t('Rate.play_details')}
          {count > 0 && ` · ${count}`}
        </Text>
        <Chevron size={16} color={colors.mutedForeground} />
      </Pressable>
      {isOpen && <PlayDetailsPicker value={value} onChange={onChange} />}
    </View>
  );
}
