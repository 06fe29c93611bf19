import Play from 'lucide-react-native/icons/play';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import type { StatusAttachment } from '@/contract/status';
import { resizeImageUrl } from '@/frame/links/links';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';
import { AltBadge } from './AltBadge';
import { mediaKind } from './mediaKind';

interface MediaGridProps {
  /** One to four. */
  media: readonly StatusAttachment[];
  sensitive: boolean;
  onOpen: (index: number) => void;
}

/** Its height follows from its width and the number of tiles, so that nothing moves when pictures arrive. */
export function MediaGrid({ media, sensitive, onOpen }: MediaGridProps) {
  const [isUncovered, setUncovered] = useState(false);
  const isHidden = sensitive && !isUncovered;
  const tile = (index: number) => {
    const item = media[index];
    return item && <MediaTile key={index} item={item} blurred={isHidden} onOpen={() => onOpen(index)} />;
  };
  return (
    <View className="w-full flex-row gap-1" style={{ aspectRatio: media.length === 1 ? 1 / 0.6 : 1 / 0.56 }}>
      {/* Three: one beside two. Four: row by row. */}
      <View className="flex-1 gap-1">{[tile(0), media.length === 4 && tile(2)]}</View>
      {media.length > 1 && (
        <View className="flex-1 gap-1">{[tile(1), media.length === 3 && tile(2), media.length === 4 && tile(3)]}</View>
      )}
      {isHidden && <Cover onPress={() => setUncovered(true)} />}
    </View>
  );
}

function Cover({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  return (
    <Pressable
      role="button"
      onPress={onPress}
      className="items-center justify-center rounded-lg"
      style={[StyleSheet.absoluteFill, { backgroundColor: colors.overlay }]}
    >
      <Text weight="semibold" className="text-white">
        {t('status.showMedia')}
      </Text>
    </Pressable>
  );
}

export const tilePictureUrl = ({ url }: Pick<StatusAttachment, 'url'>) => resizeImageUrl(url, 800, 800);

interface MediaTileProps {
  item: StatusAttachment;
  blurred: boolean;
  onOpen: () => void;
}

/** A film shows nothing of itself until it is opened: dozens in a list would each load their beginning. */
function MediaTile({ item, blurred, onOpen }: MediaTileProps) {
  const { t } = useTranslation('social');
  const { colors } = useTheme();
  const isVideo = mediaKind(item) === 'video';
  return (
    <View className="flex-1">
      <Pressable
        role="button"
        aria-label={item.name || t('status.media.open')}
        aria-hidden={blurred}
        tabIndex={blurred ? -1 : 0}
        onPress={onOpen}
        className="flex-1 items-center justify-center overflow-hidden rounded-lg active:opacity-90"
        style={{ backgroundColor: isVideo ? colors.overlayStrong : colors.muted }}
      >
        {isVideo ? (
          <Play size={32} color="#ffffff" fill="#ffffff" />
        ) : (
          <Image
            source={{ uri: tilePictureUrl(item) }}
            contentFit="cover"
            blurRadius={blurred ? 60 : 0}
            recyclingKey={item.url}
            style={StyleSheet.absoluteFill}
          />
        )}
      </Pressable>
      {!!item.name && !blurred && <AltBadge text={item.name} />}
    </View>
  );
}
