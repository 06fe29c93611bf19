import FolderHeart from 'lucide-react-native/icons/folder-heart';
import FolderPlus from 'lucide-react-native/icons/folder-plus';
import Pencil from 'lucide-react-native/icons/pencil';
import Share2 from 'lucide-react-native/icons/share-2';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { CollectionDto } from '@/contract/collection';
import { webUrl } from '@/frame/links/links';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useLanguageStore } from '@/i18n/languageStore';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { IconButton } from '@/ui/IconButton';
import { confirm } from '@/ui/overlay/confirm';
import { showError } from '@/ui/overlay/showError';
import { shareLink } from '@/ui/shareLink';
import { SmallButton } from '@/ui/SmallButton';
import { Text } from '@/ui/Text';
import { useDeleteCollection, useFavorite } from '../queries';

interface CollectionActionsProps {
  collection: CollectionDto;
  onEdit: () => void;
}

export function CollectionActions({ collection, onEdit }: CollectionActionsProps) {
  return (
    <View className="gap-3">
      <View className="flex-row items-center gap-3">
        <FavoriteButton collection={collection} />
        <ShareButton collection={collection} />
      </View>
      {collection.canEdit && <OwnerActions collection={collection} onEdit={onEdit} />}
    </View>
  );
}

/** The owner sees how many have marked it, and doesn't mark it as well. */
function FavoriteButton({ collection }: { collection: CollectionDto }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const asMember = useMemberAction();
  const { isPending, toggle } = useFavorite(collection);
  const { isFavorited, favoriteCount, canEdit } = collection;
  const Icon = isFavorited ? FolderHeart : FolderPlus;
  const label = t(isFavorited ? 'collection.unfavorite' : 'collection.favorite');
  return (
    <Button
      variant={isFavorited ? 'outline' : 'default'}
      disabled={canEdit}
      isLoading={isPending}
      onPress={asMember(toggle)}
      className="flex-1 gap-2"
    >
      <Icon size={18} color={isFavorited ? colors.foreground : colors.primaryForeground} />
      <Text>{favoriteCount > 0 ? `${label} (${favoriteCount})` : label}</Text>
    </Button>
  );
}

function ShareButton({ collection: { _id, name } }: { collection: CollectionDto }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const language = useLanguageStore((state) => state.language);
  const share = () => shareLink(name, webUrl(language, `/collection/${_id}`)).catch(showError);
  return (
    <IconButton variant="surface" aria-label={t('common.share')} onPress={() => void share()} className="h-12 w-12">
      <Share2 size={20} color={colors.foreground} />
    </IconButton>
  );
}

function OwnerActions({ collection: { _id: id, isDefault }, onEdit }: CollectionActionsProps) {
  const { t } = useTranslation(['people', 'translation']);
  const remove = useDeleteCollection(useLeaveScreen());
  async function ask() {
    const isConfirmed = await confirm({
      title: t('collection.confirmDelete'),
      message: t('collection.confirmDeleteHint'),
      confirmLabel: t('translation:common.delete'),
      destructive: true,
    });
    if (isConfirmed) remove.mutate({ id });
  }
  return (
    <View className="flex-row gap-3">
      <SmallButton label={t('translation:common.edit')} icon={Pencil} onPress={onEdit} />
      {!isDefault && (
        <SmallButton
          variant="danger"
          label={t('translation:common.delete')}
          icon={Trash2}
          disabled={remove.isPending}
          onPress={() => void ask()}
        />
      )}
    </View>
  );
}
