import { useTranslation } from 'react-i18next';
import { useScenario } from '@/catalogue/useScenario';
import { useSignOutCount } from '@/frame/session/useSignOutCount';
import { Screen } from '@/ui/screen/Screen';
import { PlaySkeleton } from './frame/PlayScreen';
import { playModRefOf } from './playModRefOf';
import { QuickLogForm } from './quickLog/QuickLogForm';

/** The quick log as a page, for links. The form stays as it is while the new play's page lies over it. */
export function NewPlayScreen({ modId }: { modId?: string }) {
  const { t } = useTranslation('people');
  const signOuts = useSignOutCount();
  // A link to a scenario that is gone still lets people log a play. What they have written by then stays when the
  // scenario is asked for again, as after a lost connection.
  const { data, isFetched } = useScenario(modId);
  return (
    <Screen title={t('play.log_title')}>
      {modId && !isFetched ? (
        <PlaySkeleton />
      ) : (
        <QuickLogForm key={signOuts} given={data && playModRefOf(data)} onDone={stay} />
      )}
    </Screen>
  );
}

const stay = () => undefined;
