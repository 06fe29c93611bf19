import Laugh from 'lucide-react-native/icons/laugh';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import type { LikeAttitude } from '@/contract/like';
import { named } from '@/platform/named';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { Text } from '@/ui/Text';

const LOOKS = {
  like: { Icon: ThumbsUp, color: 'primary', isFilled: true },
  dislike: { Icon: ThumbsDown, color: 'destructive', isFilled: true },
  // A filled face would lose its smile.
  happy: { Icon: Laugh, color: 'warning', isFilled: false },
} as const;

interface ReactionButtonProps {
  attitude: LikeAttitude;
  active: boolean;
  /** Null shows none. */
  count: number | null;
  size: number;
  disabled: boolean;
  onPress: () => void;
}

export function ReactionButton({ attitude, active, count, size, disabled, onPress }: ReactionButtonProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const { Icon, color: activeColor, isFilled } = LOOKS[attitude];
  const color = active ? colors[activeColor] : colors.mutedForeground;
  const number = count === null ? undefined : formatNumber(count);
  return (
    <Pressable
      role="button"
      {...named(t(`Rate.${attitude}`), number)}
      {...pressed(active)}
      aria-disabled={disabled}
      hitSlop={8}
      // A pressable that is switched off lets presses through, and the card around this one would open.
      onPress={disabled ? undefined : onPress}
      className="flex-row items-center gap-1.5"
    >
      <Icon size={size} color={color} fill={active && isFilled ? color : 'none'} />
      {number && (
        <Text color={color} style={{ fontSize: size > 20 ? 16 : 14 }}>
          {number}
        </Text>
      )}
    </Pressable>
  );
}
