import { useRouter } from 'expo-router';
import Quote from 'lucide-react-native/icons/quote';
import Repeat2 from 'lucide-react-native/icons/repeat-2';
import { useTranslation } from 'react-i18next';
import type { StatusView } from '@/contract/status';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { composePath } from '../statusPaths';
import { useStatusViewer } from '../useStatusViewer';
import { StatusActionSheet } from './StatusActionSheet';
import type { useStatusMarks } from './useStatusActions';

interface BoostSheetProps {
  status: Pick<StatusView, 'id' | 'quotable'>;
  boost: ReturnType<typeof useStatusMarks>['boost'];
  visible: boolean;
  onClose: () => void;
}

/** Two ways to pass a post on: as it is, or with words of one's own. */
export function BoostSheet({ status: { id, quotable }, boost, visible, onClose }: BoostSheetProps) {
  const { t } = useTranslation('social');
  const router = useRouter();
  const asMember = useMemberAction();
  const { isAuthenticated } = useStatusViewer();
  // Of guests the service knows only that they can't write. Whoever signs in may well be allowed to.
  const canQuote = quotable || !isAuthenticated;
  return (
    <StatusActionSheet
      visible={visible}
      onClose={onClose}
      label={t('status.boostOrQuote')}
      actions={[
        {
          key: 'boost',
          label: t(boost.isOn ? 'status.unboost' : 'status.boost'),
          icon: Repeat2,
          disabled: boost.isPending,
          onPress: asMember(boost.toggle),
        },
        {
          key: 'quote',
          label: t(canQuote ? 'status.quote.action' : 'status.quote.notAllowed'),
          icon: Quote,
          disabled: !canQuote,
          onPress: asMember(() => router.push(composePath('quote', id))),
        },
      ]}
    />
  );
}
