import type { ReactNode } from 'react';
import { PixelRatio, View } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { cn } from '@/theme/cn';
import { Image } from '@/ui/Image';

interface CoverImageProps {
  url: string;
  /** Of the box it fills, in points. */
  width: number;
  height: number;
  /** How long the picture takes to appear, in milliseconds. */
  fadeIn?: number;
  className?: string;
  /** What lies on the picture. */
  children?: ReactNode;
}

/** A cover as large as its box shows it: whole covers would take many times the data. */
export function CoverImage({ url, width, height, fadeIn = 200, className, children }: CoverImageProps) {
  const scale = Math.min(3, Math.ceil(PixelRatio.get()));
  return (
    <View className={cn('w-full overflow-hidden bg-muted', className)} style={{ height }}>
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
      {children}
    </View>
  );
}
