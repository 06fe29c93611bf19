import { useRouter } from 'expo-router';
import BookmarkPlus from 'lucide-react-native/icons/bookmark-plus';
import Check from 'lucide-react-native/icons/check';
import Heart from 'lucide-react-native/icons/heart';
import Image from 'lucide-react-native/icons/image';
import Link from 'lucide-react-native/icons/link';
import Share2 from 'lucide-react-native/icons/share-2';
import { useTranslation } from 'react-i18next';
import { scenarioShareUrl } from '@/frame/links/links';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { useLanguageStore } from '@/i18n/languageStore';
import { copyText } from '@/platform/clipboard';
import { hapticLight } from '@/platform/haptics';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { shareLink } from '@/ui/shareLink';
import { showAddToCollection } from '../showAddToCollection';
import type { ActionScenario } from '../showScenarioActions';
import { usePlayMark } from '../usePlayMark';
import type { QuickAction } from './QuickActionRow';

export function useScenarioQuickActions({ _id, title }: ActionScenario): QuickAction[] {
  const { t } = useTranslation('scenario');
  const router = useRouter();
  const asMember = useMemberAction();
  const language = useLanguageStore((state) => state.language);
  const { isWanted, isPlayed, isLoading, change } = usePlayMark(_id);
  const shareUrl = scenarioShareUrl(language, _id);

  const toggleWanted = () => {
    hapticLight();
    change({ want: !isWanted });
    showSuccess(t(isWanted ? 'quick_actions.want_removed' : 'quick_actions.want_added'));
  };
  const togglePlayed = () => {
    hapticLight();
    change({ played: !isPlayed });
    showSuccess(t(isPlayed ? 'quick_actions.played_removed' : 'quick_actions.played_added'));
  };
  const tellCopyFailed = () => showError(t('quick_actions.link_copy_failed'));
  const copyLink = () => copyText(shareUrl).then(() => showSuccess(t('quick_actions.link_copied')), tellCopyFailed);
  const share = () => shareLink(title, shareUrl).catch(tellCopyFailed);

  const want: QuickAction = {
    key: 'want',
    label: t('Rate.want_to_play'),
    icon: Heart,
    active: isWanted,
    filled: true,
    disabled: isLoading,
    onSelect: asMember(toggleWanted),
  };
  return [
    {
      key: 'collect',
      label: t('web.collect'),
      icon: BookmarkPlus,
      onSelect: asMember(() => showAddToCollection('Mod', _id)),
    },
    // Who has played it has no use for the wish.
    ...(isPlayed ? [] : [want]),
    {
      key: 'played',
      label: t(isPlayed ? 'Rate.played_done' : 'Rate.played'),
      icon: Check,
      active: isPlayed,
      disabled: isLoading,
      onSelect: asMember(togglePlayed),
    },
    { key: 'copy', label: t('quick_actions.copy_link'), icon: Link, onSelect: () => void copyLink() },
    { key: 'share', label: t('web.share'), icon: Share2, onSelect: () => void share() },
    {
      key: 'recruit',
      label: t('web.recruit_entry'),
      icon: Image,
      onSelect: () => router.push({ pathname: '/scenario/[id]/recruit', params: { id: _id } }),
    },
  ];
}
