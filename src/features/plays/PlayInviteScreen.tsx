import { useTranslation } from 'react-i18next';
import { httpStatus } from '@/frame/api/apiError';
import { Missing } from '@/ui/screen/Missing';
import { Screen } from '@/ui/screen/Screen';
import { PlayScreen } from './frame/PlayScreen';
import { InviteView } from './invite/InviteView';
import { useInvite } from './queries';

/** Where a claim link leads. Guests may look, members take the seat. */
export function PlayInviteScreen({ code }: { code: string }) {
  const { t } = useTranslation('people');
  const title = t('play.invite_title');
  const missing = t('play.invite_invalid');
  const query = useInvite(code);
  // Of a link that was copied in part the service says only that it can't be one.
  if (httpStatus(query.error) === 400) {
    return (
      <Screen title={title}>
        <Missing title={missing} />
      </Screen>
    );
  }
  return (
    <PlayScreen title={title} query={query} missing={missing}>
      {(invite) => <InviteView code={code} invite={invite} />}
    </PlayScreen>
  );
}
