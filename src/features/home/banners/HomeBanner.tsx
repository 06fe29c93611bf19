import { useRouter } from 'expo-router';
import { Pressable } from 'react-native';
import type { ConfigBannerItem } from '@/contract/config';
import { resizeImageUrl } from '@/frame/links/links';
import { openLink } from '@/frame/links/openLink';
import { Image } from '@/ui/Image';

interface HomeBannerProps {
  banner: ConfigBannerItem;
  /** What a screen reader calls it, if it leads anywhere: nothing is known of what the picture shows. */
  label: string;
  width: number;
  height: number;
}

export function HomeBanner({ banner, label, width, height }: HomeBannerProps) {
  const open = useBannerAction(banner);
  return (
    <Pressable
      accessible={!!open}
      role={open && 'button'}
      aria-label={open && label}
      disabled={!open}
      onPress={open}
      className="overflow-hidden rounded-2xl bg-muted active:opacity-90"
      style={{ width, height, borderCurve: 'continuous' }}
    >
      <Image
        source={{ uri: resizeImageUrl(banner.imageUrl, 800, 400) }}
        contentFit="cover"
        transition={200}
        style={{ width, height }}
      />
    </Pressable>
  );
}

/** Nothing for a banner that leads nowhere. */
function useBannerAction({ action, link, code }: ConfigBannerItem) {
  const router = useRouter();
  if (link && (action === 'link' || action === 'jump')) return () => openLink(link);
  if (code && action === 'gift') return () => router.push({ pathname: '/gift', params: { code } });
  return undefined;
}
