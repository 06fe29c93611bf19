import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function ScenarioTitle({ children }: { children: string }) {
  const { colors } = useTheme();
  return (
    <Text role="heading" selectable weight="bold" color={colors.ink900} className="text-[27px] leading-[34px]">
      {children}
    </Text>
  );
}
