import Play from 'lucide-react-native/icons/play';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Replay } from '@/contract/replay';
import { named } from '@/platform/named';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import { DurationBadge } from '../DurationBadge';
import { formatDuration } from '../formatDuration';

export function Poster({ replay: { coverUrl, duration }, onPlay }: { replay: Replay; onPlay: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  return (
    <Pressable
      role="button"
      {...named(t('replay.play'), formatDuration(duration))}
      onPress={onPlay}
      className="aspect-video items-center justify-center bg-muted active:opacity-90"
    >
      <Image source={{ uri: coverUrl }} contentFit="cover" style={{ position: 'absolute', inset: 0 }} />
      <View
        className="h-16 w-16 items-center justify-center rounded-full"
        style={{ backgroundColor: colors.overlay }}
      >
        <Play size={28} color={colors.overlayForeground} fill={colors.overlayForeground} />
      </View>
      <DurationBadge seconds={duration} />
    </Pressable>
  );
}
