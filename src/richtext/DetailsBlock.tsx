import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { useState, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { LayoutAnimation, Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

const TONES = {
  light: {
    line: 'rgba(234, 192, 69, 0.4)',
    title: 'rgba(234, 192, 69, 0.18)',
    body: 'rgba(0, 0, 0, 0.02)',
    chevron: 'rgba(180, 140, 20, 0.8)',
  },
  dark: {
    line: 'rgba(234, 192, 69, 0.3)',
    title: 'rgba(234, 192, 69, 0.15)',
    body: 'rgba(255, 255, 255, 0.04)',
    chevron: 'rgba(234, 192, 69, 0.8)',
  },
};

interface DetailsBlockProps {
  summary: string;
  /** Drawn only while the block is open. */
  children: ReactNode;
}

export function DetailsBlock({ summary, children }: DetailsBlockProps) {
  const { t } = useTranslation();
  const { colorScheme } = useTheme();
  const [isOpen, setOpen] = useState(false);
  const tone = TONES[colorScheme];
  const Chevron = isOpen ? ChevronDown : ChevronRight;

  const toggle = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut);
    setOpen(!isOpen);
  };
  return (
    <View className="my-1 overflow-hidden rounded-lg border" style={{ borderColor: tone.line }}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        onPress={toggle}
        className="flex-row items-center gap-2 px-3 py-2.5 active:opacity-80"
        style={{ backgroundColor: tone.title }}
      >
        <Chevron size={14} color={tone.chevron} />
        <Text size="sm" weight="medium" numberOfLines={isOpen ? undefined : 1} className="flex-1">
          {summary || t('topic.spoiler')}
        </Text>
      </Pressable>
      {isOpen && (
        <View className="border-t px-3 py-2.5" style={{ borderColor: tone.line, backgroundColor: tone.body }}>
          {children}
        </View>
      )}
    </View>
  );
}
