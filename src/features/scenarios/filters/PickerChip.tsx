import type { LucideIcon } from 'lucide-react-native';
import Check from 'lucide-react-native/icons/check';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface PickerChipProps {
  selected: boolean;
  label: string;
  onPress: () => void;
  /** In place of the check mark that a chosen chip has. */
  icon?: LucideIcon;
}

export function PickerChip({ selected, label, onPress, icon }: PickerChipProps) {
  const { colors } = useTheme();
  const color = selected ? colors.textAccent : colors.foreground;
  const ChipIcon = icon ?? (selected ? Check : null);
  return (
    <Pressable
      role="button"
      aria-label={label}
      {...pressed(selected)}
      onPress={onPress}
      className="min-h-[34px] flex-row items-center gap-1.5 rounded-full border px-3 py-1 active:opacity-70"
      style={
        selected
          ? { backgroundColor: colors.tint10, borderColor: colors.tintBorder }
          : { backgroundColor: colors.surface, borderColor: colors.border }
      }
    >
      {ChipIcon && <ChipIcon size={14} color={color} />}
      <Text weight={selected ? 'semibold' : 'normal'} color={color} className="shrink text-[13px]">
        {label}
      </Text>
    </Pressable>
  );
}

export const ChipRow = ({ children }: { children: ReactNode }) => (
  <View className="flex-row flex-wrap gap-2">{children}</View>
);
