import { View } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { MascotScene } from '@/mascot/MascotScene';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

interface SmallCoverProps {
  url: string | null | undefined;
  width: number;
  height?: number;
  radius?: number;
  /** Seen until the picture is there. */
  ground?: string;
  /** What stands in for a missing cover: no room at all, an empty box, or the mascot's scene. */
  missing?: 'nothing' | 'box' | 'scene';
}

/** The cover beside a scenario's title. */
export function SmallCover({
  url,
  width,
  height = (width * 4) / 3,
  radius = 6,
  ground,
  missing = 'nothing',
}: SmallCoverProps) {
  const { colors } = useTheme();
  if (!url && missing === 'nothing') return null;
  return (
    <View
      className="overflow-hidden"
      style={{ width, height, borderRadius: radius, backgroundColor: ground ?? colors.muted }}
    >
      {url ? (
        <Image
          source={{ uri: resizeImageUrl(url, width * 3, height * 3) }}
          contentFit="cover"
          // A recycled row would otherwise show the last scenario's cover for a moment.
          recyclingKey={url}
          style={{ width, height }}
        />
      ) : (
        missing === 'scene' && <MascotScene name="cover" className="h-full w-full" />
      )}
    </View>
  );
}
