import Star from 'lucide-react-native/icons/star';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { hapticLight } from '@/platform/haptics';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useScoreLabel } from './useScoreLabel';

interface ScoreInputProps {
  /** From 0, which is no score, to 10. */
  value: number;
  onChange: (score: number) => void;
  /** The edge of a star. */
  size?: number;
  showLabel?: boolean;
}

/** Five stars in halves. Tapping where the score ends takes it back. */
export function ScoreInput({ value, onChange, size = 36, showLabel = true }: ScoreInputProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const scoreLabel = useScoreLabel();
  const pick = (score: number) => {
    hapticLight();
    onChange(score === value ? 0 : score);
  };
  return (
    // Android leaves out a box that only holds others, and would lose its label.
    <View collapsable={false} role="group" aria-label={t('Rate.score_hint')} className="items-center gap-1.5">
      <View className="flex-row" style={{ gap: size / 5 }}>
        {[0, 1, 2, 3, 4].map((index) => (
          <StarCell key={index} index={index} value={value} size={size} onPick={pick} />
        ))}
      </View>
      {showLabel && (
        <Text
          weight={value > 0 ? 'semibold' : 'normal'}
          color={value > 0 ? colors.textAccent : colors.mutedForeground}
          className="text-center text-[13px]"
        >
          {scoreLabel(value)}
        </Text>
      )}
    </View>
  );
}

interface StarCellProps {
  index: number;
  value: number;
  size: number;
  onPick: (score: number) => void;
}

function StarCell({ index, value, size, onPick }: StarCellProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const fill = Math.min(1, Math.max(0, value / 2 - index));
  const star = { size, color: colors.rating, strokeWidth: 1.5 };
  return (
    <View style={{ width: size, height: size }}>
      <Star {...star} />
      {fill > 0 && (
        <View className="absolute inset-y-0 left-0 overflow-hidden" style={{ width: size * fill }}>
          <Star {...star} fill={colors.rating} />
        </View>
      )}
      <View className="absolute inset-0 flex-row">
        {[1, 2].map((half) => {
          const score = 2 * index + half;
          return (
            <Pressable
              key={half}
              role="button"
              aria-label={`${score} ${t('Rate.point')}`}
              {...pressed(score === value)}
              onPress={() => onPick(score)}
              // As high as a finger needs; at the sides lies the next half.
              hitSlop={{ top: (44 - size) / 2, bottom: (44 - size) / 2 }}
              className="flex-1"
            />
          );
        })}
      </View>
    </View>
  );
}
