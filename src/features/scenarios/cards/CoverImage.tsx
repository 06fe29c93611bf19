import { Image } from 'expo-image';
import { PixelRatio, View } from 'react-native';
import { resizeImageUrl } from '@/frame/links';

interface CoverImageProps {
  url: string;
  /** Of the box it fills, in points. */
  width: number;
  height: number;
  /** How long the picture takes to appear, in milliseconds. */
  fadeIn?: number;
}

/** A cover as large as its box shows it: whole covers would take many times the data. */
export function CoverImage({ url, width, height, fadeIn = 200 }: CoverImageProps) {
  const scale = Math.min(3, Math.ceil(PixelRatio.get()));
  return (
    <View className="bg-muted" style={{ width: '100%', height }}>
      {!!url && (
        <Image
          source={{ uri: resizeImageUrl(url, width * scale, height * scale) }}
          contentFit="cover"
          transition={fadeIn}
          // A recycled row would otherwise show the last scenario's cover for a moment.
          recyclingKey={url}
          style={{ width: '100%', height: '100%' }}
        />
      )}
    </View>
  );
}
