import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { Text } from '@/ui/Text';

const TINT = { destructive: 0.08, success: 0.1 };

interface NoticeBoxProps {
  tone?: keyof typeof TINT;
  /** Without a text there is no box. */
  text: string | undefined | null;
}

/** What came of the last try, above the button for the next one. */
export function NoticeBox({ tone = 'destructive', text }: NoticeBoxProps) {
  const { colors } = useTheme();
  if (!text) return null;
  return (
    <View className="rounded-[9px] px-3 py-2.5" style={{ backgroundColor: toRgba(colors[tone], TINT[tone]) }}>
      <Text size="sm" role={tone === 'destructive' ? 'alert' : 'status'} color={colors[tone]}>
        {text}
      </Text>
    </View>
  );
}
