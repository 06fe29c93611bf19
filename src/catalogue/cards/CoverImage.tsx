import type { ReactNode } from 'react';
import { PixelRatio, View } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { cn } from '@/theme/cn';
import { Image } from '@/ui/Image';

/** Of the cover in the scenario tab. */
export const IN_LISTS = { width: 84, height: 104 };

interface CoverImageProps {
  url: string;
  /** Of the box it fills, in points. */
  width: number;
  height: number;
  /** How long the picture takes to appear, in milliseconds. */
  fadeIn?: number;
  className?: string;
  /** Shows the small picture of the lists until the large one has come: people have just seen it there. */
  startsSmall?: boolean;
  /** What lies on the picture. */
  children?: ReactNode;
}

/** A cover as large as its box shows it: whole covers would take many times the data. */
export function CoverImage({ url, width, height, fadeIn = 200, startsSmall = false, className, children }: CoverImageProps) {
  const scale = Math.min(3, Math.ceil(PixelRatio.get()));
  return (
    <View className={cn('w-full overflow-hidden bg-muted', className)} style={{ height }}>
      {!!url && (
        <Image
          source={{ uri: resizeImageUrl(url, width * scale, height * scale) }}
          placeholder={startsSmall ? { uri: resizeImageUrl(url, IN_LISTS.width * scale, IN_LISTS.height * scale) } : null}
          placeholderContentFit="cover"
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
