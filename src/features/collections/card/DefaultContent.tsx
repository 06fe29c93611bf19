import Heart from 'lucide-react-native/icons/heart';
import Layers from 'lucide-react-native/icons/layers';
import MessageCircle from 'lucide-react-native/icons/message-circle';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { formatNumber } from '@/ui/format/formatNumber';
import { PersonLink } from '@/ui/people/PersonLink';
import { Text } from '@/ui/Text';
import { CollectionCover } from './CollectionCover';

export function DefaultContent({ collection }: { collection: CollectionDto }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const { name, description, coverUrl, isFavorited, favoriteCount, commentCount, items, user } = collection;
  const muted = colors.mutedForeground;
  return (
    <>
      <CollectionCover url={coverUrl} iconSize={48} style={{ height: 128 }} />
      <View className="gap-1.5 p-4">
        <Text numberOfLines={1} weight="semibold">
          {name}
        </Text>
        {!!description && (
          <Text size="sm" variant="muted" numberOfLines={2}>
            {description}
          </Text>
        )}
        <View className="mt-1 flex-row items-center justify-between gap-3">
          <PersonLink id={user._id} name={user.nickName} avatarUrl={user.avatarUrl} />
          <View className="flex-row gap-3">
            <Counter
              count={formatNumber(favoriteCount)}
              label={t('collection.metaFavorites', { count: favoriteCount })}
            >
              <Heart
                size={14}
                color={isFavorited ? colors.destructive : muted}
                fill={isFavorited ? colors.destructive : 'none'}
              />
            </Counter>
            <Counter count={formatNumber(commentCount)} label={`${t('collection.comments')} ${commentCount}`}>
              <MessageCircle size={14} color={muted} />
            </Counter>
            <Counter count={items?.length ?? 0} label={t('collection.metaItems', { count: items?.length ?? 0 })}>
              <Layers size={14} color={muted} />
            </Counter>
          </View>
        </View>
      </View>
    </>
  );
}

interface CounterProps {
  count: string | number;
  /** For screen readers, which don't see the icon. */
  label: string;
  children: ReactNode;
}

function Counter({ count, label, children }: CounterProps) {
  return (
    <View className="flex-row items-center gap-1">
      {children}
      <Text variant="caption" aria-label={label}>
        {count}
      </Text>
    </View>
  );
}
