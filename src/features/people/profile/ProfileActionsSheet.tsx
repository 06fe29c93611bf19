import { useRouter } from 'expo-router';
import Ban from 'lucide-react-native/icons/ban';
import Flag from 'lucide-react-native/icons/flag';
import Settings from 'lucide-react-native/icons/settings';
import Share2 from 'lucide-react-native/icons/share-2';
import { useTranslation } from 'react-i18next';
import type { UserDto } from '@/contract/user';
import { webUrl } from '@/frame/links/links';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useLanguageStore } from '@/i18n/languageStore';
import { confirm } from '@/ui/overlay/confirm';
import { OptionSheet, type SheetOption } from '@/ui/overlay/OptionSheet';
import { showError } from '@/ui/overlay/showError';
import { useBlockPerson, useIsBlocked, useUnblock } from '@/ui/people/useBlock';
import { shareLink } from '@/ui/shareLink';
import { showReportSheet } from '@/ui/showReportSheet';

interface ProfileActionsSheetProps {
  user: UserDto;
  isOwnProfile: boolean;
  visible: boolean;
  onClose: () => void;
}

export function ProfileActionsSheet({ user, isOwnProfile, visible, onClose }: ProfileActionsSheetProps) {
  const { _id: id, nickName: name } = user;
  const router = useRouter();
  const asMember = useMemberAction();
  const { t } = useTranslation('people');
  const language = useLanguageStore((state) => state.language);
  const isBlocked = useIsBlocked(id);
  const block = useBlockPerson();
  const unblock = useUnblock();

  async function confirmBlock() {
    const isConfirmed = await confirm({
      title: t('profile.blockConfirmTitle', { name }),
      message: t('profile.blockConfirmDescription'),
      confirmLabel: t('profile.block', { name }),
      destructive: true,
    });
    if (isConfirmed) block.mutate({ id, name });
  }

  const own: SheetOption[] = [
    { key: 'settings', label: t('profile.settings'), icon: Settings, onPress: () => router.push('/user/settings') },
  ];
  const others: SheetOption[] = [
    { key: 'report', label: t('profile.report'), icon: Flag, onPress: asMember(() => showReportSheet('User', id)) },
    isBlocked
      ? {
          key: 'unblock',
          label: t('profile.unblock', { name }),
          icon: Ban,
          onPress: () => unblock.mutate({ targetName: 'User', targetId: id }),
        }
      : {
          key: 'block',
          label: t('profile.block', { name }),
          icon: Ban,
          destructive: true,
          disabled: block.isPending,
          onPress: asMember(() => void confirmBlock()),
        },
  ];
  return (
    <OptionSheet
      visible={visible}
      onClose={onClose}
      title={t('profile.moreActions')}
      options={[
        {
          key: 'share',
          label: t('profile.share'),
          icon: Share2,
          onPress: () => void shareLink(name, webUrl(language, `/account/${id}`)).catch(showError),
        },
        ...(isOwnProfile ? own : others),
      ]}
    />
  );
}
