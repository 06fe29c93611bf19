import { useRouter } from 'expo-router';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import BookOpen from 'lucide-react-native/icons/book-open';
import { Pressable } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import type { NotificationView } from '../kinds/NotificationView';

export function TargetChip({ chip }: { chip: NonNullable<NotificationView['chip']> }) {
  const router = useRouter();
  const { colors } = useTheme();
  return (
    <Pressable
      role="link"
      hitSlop={6}
      onPress={() => router.push(chip.href)}
      className="max-w-full flex-row items-center gap-1.5 self-start rounded-lg border border-border bg-card px-2.5 py-1.5 active:opacity-70"
    >
      <BookOpen size={12} color={colors.primary} />
      <Text numberOfLines={1} className="max-w-[240px] shrink text-[12px]">
        {chip.title}
      </Text>
      <ArrowRight size={12} color={colors.mutedForeground} />
    </Pressable>
  );
}
