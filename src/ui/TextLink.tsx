import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';

interface TextLinkProps {
  onPress: () => void;
  color?: string;
  children?: ReactNode;
}

/** A link within a sentence. Its line tells it from the words around it where the colour alone doesn't. */
export function TextLink({ onPress, color, children }: TextLinkProps) {
  const { colors } = useTheme();
  return (
    <Text role="link" onPress={onPress} style={[styles.underlined, { color: color ?? colors.primary }]}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({ underlined: { textDecorationLine: 'underline' } });
