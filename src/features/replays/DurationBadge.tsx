import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { formatDuration } from './formatDuration';

/** In the corner of a cover. */
export function DurationBadge({ seconds }: { seconds: number }) {
  const { colors } = useTheme();
  return (
    <Text
      color={colors.overlayForeground}
      className="absolute right-1.5 bottom-1.5 overflow-hidden rounded px-1.5 py-0.5 text-[11px] leading-[14px] tabular-nums"
      style={{ backgroundColor: colors.overlay }}
    >
      {formatDuration(seconds)}
    </Text>
  );
}
