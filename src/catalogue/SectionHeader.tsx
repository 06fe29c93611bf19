import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface SectionHeaderProps {
  title: string;
  actionLabel?: string;
  onAction?: () => void;
}

export function SectionHeader({ title, actionLabel, onAction }: SectionHeaderProps) {
  const { colors } = useTheme();
  return (
    <View className="mx-5 mb-3 flex-row items-baseline justify-between gap-3">
      <Text role="heading" weight="bold" color={colors.ink900} className="shrink text-[17px]">
        {title}
      </Text>
      {!!actionLabel && onAction && (
        <Pressable role="button" aria-label={`${actionLabel}: ${title}`} hitSlop={8} onPress={onAction}>
          <Text size="xs" color={colors.ink400}>
            {actionLabel}
          </Text>
        </Pressable>
      )}
    </View>
  );
}
