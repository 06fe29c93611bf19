import type { LucideIcon } from 'lucide-react-native';
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

interface LinkRowProps {
  icon: LucideIcon;
  label: string;
  onPress: () => void;
}

export function LinkRow({ icon: Icon, label, onPress }: LinkRowProps) {
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="min-h-[52px] flex-row items-center gap-3 border-b border-border py-2 active:opacity-70"
    >
      <Icon size={22} color={colors.mutedForeground} />
      <Text className="flex-1">{label}</Text>
      <ChevronRight size={20} color={colors.mutedForeground} />
    </Pressable>
  );
}
