import Layers from 'lucide-react-native/icons/layers';
import { View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

interface CollectionThumbProps {
  collection: Pick<CollectionDto, 'coverUrl' | 'previewCovers'>;
  size?: number;
}

/** The cover, or else up to four covers of what the collection holds. */
export function CollectionThumb({ collection: { coverUrl, previewCovers = [] }, size = 72 }: CollectionThumbProps) {
  const { colors } = useTheme();
  const urls = coverUrl ? [coverUrl] : previewCovers.slice(0, 4);
  const side = coverUrl ? size : size / 2;
  return (
    <View className="flex-row flex-wrap overflow-hidden rounded-[10px] bg-muted" style={{ width: size, height: size }}>
      {urls.map((url, index) => (
        <Image
          key={index}
          source={{ uri: url }}
          contentFit="cover"
          recyclingKey={url}
          style={{ width: side, height: side }}
        />
      ))}
      {!urls.length && (
        <View className="h-full w-full items-center justify-center">
          <Layers size={0.36 * size} color={colors.mutedForeground} />
        </View>
      )}
    </View>
  );
}
