import type { ReactNode } from 'react';
import { StyleSheet, Text as PlainText, useWindowDimensions, View } from 'react-native';
import { thinAccents } from '@/platform/thinAccents';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function InfoRow({ title, children }: { title: string; children: ReactNode }) {
  const { fontScale } = useWindowDimensions();
  return (
    <View className="flex-row items-start">
      <Text
        weight="semibold"
        className="max-w-[45%] text-[13px] leading-5 text-ink-500"
        style={{ width: 84 * fontScale }}
      >
        {title}
      </Text>
      <View className="min-w-0 flex-1 flex-row flex-wrap gap-x-3 gap-y-1">{children}</View>
    </View>
  );
}

/** One value of a row. With an action it is a link. */
export function InfoLink({ label, onPress }: { label: string; onPress?: () => void }) {
  const { colors } = useTheme();
  return (
    <PlainText
      role={onPress && 'link'}
      onPress={onPress}
      style={[styles.value, { color: onPress ? colors.textAccent : colors.ink700 }]}
    >
      {thinAccents(label)}
    </PlainText>
  );
}

const styles = StyleSheet.create({
  // Half the room around it belongs to what is pressed; a text takes no hit slop.
  value: {
    maxWidth: '100%',
    fontSize: 14,
    lineHeight: 20,
    paddingHorizontal: 6,
    marginHorizontal: -6,
    paddingVertical: 4,
    marginVertical: -4,
  },
});
