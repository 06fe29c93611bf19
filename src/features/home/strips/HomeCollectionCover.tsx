import Layers from 'lucide-react-native/icons/layers';
import { View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { resizeImageUrl } from '@/frame/links/links';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

type Covers = Pick<CollectionDto, 'coverUrl' | 'previewCovers'>;

/** A collection's own cover, or a mosaic of what it holds. */
export function HomeCollectionCover({ collection }: { collection: Covers }) {
  const { colors } = useTheme();
  const covers = collection.coverUrl ? [collection.coverUrl] : (collection.previewCovers ?? []).slice(0, 4);
  const side = covers.length === 1 ? '100%' : '50%';
  if (!covers.length) {
    return (
      <View className="h-full w-full items-center justify-center bg-muted">
        <Layers size={28} color={colors.mutedForeground} />
      </View>
    );
  }
  return (
    <View className="h-full w-full flex-row flex-wrap bg-muted">
      {covers.map((url, place) => (
        <Image
          key={`${place} ${url}`}
          source={{ uri: resizeImageUrl(url, 240, 240) }}
          contentFit="cover"
          style={{ width: side, height: side }}
        />
      ))}
    </View>
  );
}
