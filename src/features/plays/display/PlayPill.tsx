import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';
import { Text } from '@/ui/Text';

const TONES = {
  good: (colors: ThemeColors) => ({ ground: 'rgba(34,197,94,0.12)', text: colors.success }),
  bad: (colors: ThemeColors) => ({ ground: 'rgba(239,68,68,0.12)', text: colors.destructive }),
  neutral: (colors: ThemeColors) => ({ ground: colors.muted, text: colors.ink500 }),
  primary: (colors: ThemeColors) => ({ ground: colors.tint10, text: colors.primary }),
  info: (colors: ThemeColors) => ({ ground: 'rgba(59,130,246,0.12)', text: colors.info }),
};

export type PillTone = keyof typeof TONES;

interface PlayPillProps {
  label: string;
  tone: PillTone;
  style?: StyleProp<ViewStyle>;
}

/** A word on a play or a seat. */
export function PlayPill({ label, tone, style }: PlayPillProps) {
  const { colors } = useTheme();
  const look = TONES[tone](colors);
  return (
    <View className="max-w-full self-start rounded-full px-2 py-0.5" style={[{ backgroundColor: look.ground }, style]}>
      <Text weight="bold" numberOfLines={1} color={look.text} className="text-[11px] leading-[15px]">
        {label}
      </Text>
    </View>
  );
}
