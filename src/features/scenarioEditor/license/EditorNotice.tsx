/*
 * Draws a short notice in a tinted box. The tone `warn` brings an amber ground and a triangle,
 * `muted` the theme's tint and no icon.
 */
import TriangleAlert from 'lucide-react-native/icons/triangle-alert';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface EditorNoticeProps {
  text: string;
  tone: 'warn' | 'muted';
}

export function EditorNotice({ text, tone }: EditorNoticeProps) {
  const { colors, isDark } = useTheme();
  // Amber isn't taken from the theme's colours, so it is picked by hand for dark and light.
  const amber = isDark ? 'rgba(245,158,11,0.15)' : '#fffbeb';
  return (
    <View
      className="flex-row gap-2 rounded-xl p-3"
      style={{ backgroundColor: tone === 'warn' ? amber : colors.tint5 }}
    >
      {tone === 'warn' && <TriangleAlert size={16} color={colors.warning} />}
      <Text className="flex-1 text-[13px] leading-[18px] text-ink-700">{text}</Text>
    </View>
  );
}
