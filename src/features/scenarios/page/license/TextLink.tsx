import { Text } from 'react-native';
import { openWithSystem } from '@/platform/openWithSystem';
import { useTheme } from '@/theme/ThemeContext';

/** A link within a text. The plain text component takes its size from the text around it. */
export function TextLink({ label, url }: { label: string; url: string }) {
  const { colors } = useTheme();
  return (
    <Text role="link" onPress={() => openWithSystem(url)} style={{ color: colors.textAccent }}>
      {label}
    </Text>
  );
}
