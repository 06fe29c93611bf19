import type { ComponentProps } from 'react';
import { Pressable, type View } from 'react-native';
import { current } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import type { HubVariant } from '../buildHub';

interface TagChipProps {
  variant: HubVariant;
  active: boolean;
  onPress: () => void;
  onLayout: ComponentProps<typeof View>['onLayout'];
}

export function TagChip({ variant: { label, count }, active, ...events }: TagChipProps) {
  const { colors } = useTheme();
  const look = active
    ? { ground: colors.primary, border: colors.primary, label: colors.primaryForeground, count: colors.primaryForeground }
    : { ground: 'transparent', border: colors.border, label: colors.ink700, count: colors.mutedForeground };
  return (
    <Pressable
      role="link"
      {...current(active)}
      hitSlop={{ top: 6, bottom: 6 }}
      {...events}
      className="min-h-8 flex-row items-center gap-1 rounded-full border px-2.5 py-1 active:opacity-70"
      style={{ backgroundColor: look.ground, borderColor: look.border }}
    >
      <Text color={look.label} className="text-[13px]">
        {label}
      </Text>
      <Text color={look.count} className="text-[10.5px]">
        {count}
      </Text>
    </Pressable>
  );
}
