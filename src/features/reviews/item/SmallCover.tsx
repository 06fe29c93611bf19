import { resizeImageUrl } from '@/frame/links';
import { Image } from '@/ui/Image';

interface SmallCoverProps {
  url: string | null;
  width: number;
  radius: number;
  /** Seen until the picture is there. */
  ground: string;
}

/** The cover beside a scenario's title. A scenario without one takes no room for it. */
export function SmallCover({ url, width, radius, ground }: SmallCoverProps) {
  if (!url) return null;
  const height = (width * 4) / 3;
  return (
    <Image
      source={{ uri: resizeImageUrl(url, width * 3, height * 3) }}
      contentFit="cover"
      // A recycled row would otherwise show the last scenario's cover for a moment.
      recyclingKey={url}
      style={{ width, height, borderRadius: radius, backgroundColor: ground }}
    />
  );
}
