import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function CardTitle({ title }: { title: string }) {
  const { colors } = useTheme();
  return (
    <Text numberOfLines={2} weight="semibold" color={colors.ink900} className="text-[15px] leading-5">
      {title}
    </Text>
  );
}
