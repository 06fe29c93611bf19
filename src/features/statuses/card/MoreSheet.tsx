import { useRouter } from 'expo-router';
import AtSign from 'lucide-react-native/icons/at-sign';
import Ban from 'lucide-react-native/icons/ban';
import ExternalLink from 'lucide-react-native/icons/external-link';
import Link from 'lucide-react-native/icons/link';
import Pencil from 'lucide-react-native/icons/pencil';
import Pin from 'lucide-react-native/icons/pin';
import PinOff from 'lucide-react-native/icons/pin-off';
import SquarePen from 'lucide-react-native/icons/square-pen';
import Trash2 from 'lucide-react-native/icons/trash-2';
import { useTranslation } from 'react-i18next';
import type { StatusAccount, StatusView } from '@/contract/status';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { copyText } from '@/platform/clipboard';
import { openExternal } from '@/platform/openExternal';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useBlockPerson } from '@/ui/people/useBlock';
import { accountHandle, accountName, isBoostable } from '../statusFacts';
import { composePath } from '../statusPaths';
import { useStatusViewer } from '../useStatusViewer';
import { StatusActionSheet, type StatusAction } from './StatusActionSheet';
import { useDeletePost, usePinPost } from './useStatusActions';

interface MoreSheetProps {
  status: StatusView;
  permalink: string;
  visible: boolean;
  onClose: () => void;
  onDeleted?: () => void;
}

/** All that authors do with their posts, and others with the author. */
export function MoreSheet({ status, permalink, visible, onClose, onDeleted }: MoreSheetProps) {
  const { t } = useTranslation('social');
  const { viewerId } = useStatusViewer();
  const isOwn = !!viewerId && viewerId === status.userId;
  const ownActions = useOwnActions(status, onDeleted);
  const actionsOn = useAuthorActions(status.id);

  const copy = () =>
    copyText(permalink).then(
      () => showSuccess(t('status.linkCopied')),
      () => undefined,
    );
  const actions: StatusAction[] = [{ key: 'copy', label: t('status.copyLink'), icon: Link, onPress: copy }];
  if (status.account?.domain) {
    const open = () => openExternal(permalink);
    actions.push({ key: 'original', label: t('status.openOriginal'), icon: ExternalLink, onPress: open });
  }
  if (isOwn) actions.push(...ownActions);
  else if (status.account) actions.push(...actionsOn(status.account));
  return <StatusActionSheet visible={visible} onClose={onClose} label={t('status.more')} actions={actions} />;
}

function useOwnActions(status: StatusView, onDeleted?: () => void): StatusAction[] {
  const { t } = useTranslation('social');
  const router = useRouter();
  const { id, pinned } = status;
  const setPinned = usePinPost(id);
  const remove = useDeletePost(t('status.deleted'), onDeleted);
  const pin: StatusAction = {
    key: 'pin',
    label: t(pinned ? 'status.unpin' : 'status.pin'),
    icon: pinned ? PinOff : Pin,
    onPress: () => setPinned.mutate(!pinned),
  };
  return [
    { key: 'edit', label: t('status.edit'), icon: Pencil, onPress: () => router.push(composePath('edit', id)) },
    ...(isBoostable(status) ? [pin] : []),
    {
      key: 'redraft',
      label: t('status.redraft'),
      icon: SquarePen,
      confirm: {
        title: t('status.redraftConfirmTitle'),
        description: t('status.redraftConfirmDescription'),
        label: t('status.redraft'),
      },
      onPress: () => router.push(composePath('redraft', id)),
    },
    {
      key: 'delete',
      label: t('status.delete'),
      icon: Trash2,
      destructive: true,
      confirm: {
        title: t('status.deleteConfirmTitle'),
        description: t('status.deleteConfirmDescription'),
        label: t('status.delete'),
      },
      onPress: () => remove.mutate(id),
    },
  ];
}

function useAuthorActions(statusId: string) {
  const { t } = useTranslation('social');
  const router = useRouter();
  const asMember = useMemberAction();
  const block = useBlockPerson();
  return (account: StatusAccount): StatusAction[] => {
    const name = accountHandle(account);
    const mention: StatusAction = {
      key: 'mention',
      label: t('status.mention', { name: accountName(account) }),
      icon: AtSign,
      onPress: asMember(() => router.push(composePath('mention', statusId))),
    };
    if (account.domain) return [mention];
    return [
      mention,
      {
        key: 'block',
        label: t('status.block', { name }),
        icon: Ban,
        destructive: true,
        confirm: {
          title: t('status.blockConfirmTitle', { name }),
          description: t('status.blockConfirmDescription'),
          label: t('status.block', { name }),
        },
        onPress: asMember(() => block.mutate({ id: account.id, name })),
      },
    ];
  };
}
