import { LinearGradient } from 'expo-linear-gradient';
import Layers from 'lucide-react-native/icons/layers';
import Lock from 'lucide-react-native/icons/lock';
import { useState, type ComponentProps } from 'react';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { CoverImage } from '@/catalogue/cards/CoverImage';
import type { CollectionDto } from '@/contract/collection';
import { useTheme } from '@/theme/ThemeContext';
import { formatDate } from '@/ui/format/formatDate';
import { toRgba } from '@/ui/format/toRgba';
import { useLocale } from '@/ui/format/useLocale';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { UserCardTrigger } from '@/ui/people/UserCardTrigger';
import { Heading, Text } from '@/ui/Text';
import { CollectionEditSheet } from '../CollectionEditSheet';
import { CollectionActions } from './CollectionActions';
import { CollectionDescription } from './CollectionDescription';
import { COVER_HEIGHT } from './coverHeight';

interface CollectionHeaderProps {
  collection: CollectionDto;
  itemCount: number;
  /** Has the cover grow when the page is pulled. */
  coverStyle: ComponentProps<typeof Animated.View>['style'];
}

export function CollectionHeader({ collection, itemCount, coverStyle }: CollectionHeaderProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isSheetOpen, setIsSheetOpen] = useState(false);
  const { name, accessLevel, coverUrl, canEdit } = collection;
  const edit = () => setIsSheetOpen(true);
  return (
    <>
      <Cover url={coverUrl} style={coverStyle} />
      <View className="-mt-5 gap-3 px-4">
        <View className="flex-row items-center gap-2">
          <Heading numberOfLines={2} className="shrink">
            {name}
          </Heading>
          {accessLevel === 'private' && <Lock size={18} color={colors.mutedForeground} />}
        </View>
        <Owner collection={collection} />
        <Text size="sm" variant="muted">
          {t('collection.itemsCount', { count: itemCount })} · {t(`collection.${accessLevel}`)}
        </Text>
        <CollectionDescription collection={collection} onAdd={edit} />
        <CollectionActions collection={collection} onEdit={edit} />
      </View>
      {canEdit && (
        <CollectionEditSheet visible={isSheetOpen} onClose={() => setIsSheetOpen(false)} collection={collection} />
      )}
    </>
  );
}

function Cover({ url, style }: { url: string; style: CollectionHeaderProps['coverStyle'] }) {
  const { colors } = useTheme();
  const { width } = useWindowDimensions();
  return (
    <View style={{ height: COVER_HEIGHT }}>
      <Animated.View style={style}>
        <CoverImage url={url} width={width} height={COVER_HEIGHT} className="items-center justify-center">
          {!url && <Layers size={64} color={colors.mutedForeground} />}
        </CoverImage>
      </Animated.View>
      <LinearGradient
        colors={[toRgba(colors.background, 0), colors.background]}
        style={{ position: 'absolute', right: 0, bottom: 0, left: 0, height: 96, pointerEvents: 'none' }}
      />
    </View>
  );
}

function Owner({ collection: { user, createdAt } }: { collection: CollectionDto }) {
  const { t } = useTranslation('people');
  const date = formatDate(createdAt, useLocale());
  return (
    <UserCardTrigger userId={user._id} style={{ alignSelf: 'flex-start', maxWidth: '100%' }}>
      <View className="min-h-8 flex-row items-center gap-2">
        <PersonAvatar size={24} uri={user.avatarUrl} name={user.nickName} />
        <Text size="sm" weight="medium" numberOfLines={1} className="shrink">
          {user.nickName}
        </Text>
        <Text variant="caption">{t('collection.createdAt', { date })}</Text>
      </View>
    </UserCardTrigger>
  );
}
