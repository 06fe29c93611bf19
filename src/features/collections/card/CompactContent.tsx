import Heart from 'lucide-react-native/icons/heart';
import { View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { Text } from '@/ui/Text';
import { CollectionCover } from './CollectionCover';

export function CompactContent({ collection }: { collection: CollectionDto }) {
  const { colors } = useTheme();
  const { name, coverUrl, isFavorited, favoriteCount } = collection;
  return (
    <>
      <CollectionCover url={coverUrl} iconSize={32} style={{ aspectRatio: 1 }} />
      <View
        className="absolute top-2 left-2 flex-row items-center gap-[3px] rounded-[10px] px-1.5 py-0.5"
        style={{ backgroundColor: colors.overlayStrong }}
      >
        <Heart
          size={12}
          color={isFavorited ? colors.destructive : colors.overlayForeground}
          fill={isFavorited ? colors.destructive : 'none'}
        />
        <Text weight="medium" color={colors.overlayForeground} className="text-[11px]">
          {formatNumber(favoriteCount)}
        </Text>
      </View>
      <Text size="sm" weight="medium" numberOfLines={2} className="p-2.5">
        {name}
      </Text>
    </>
  );
}
