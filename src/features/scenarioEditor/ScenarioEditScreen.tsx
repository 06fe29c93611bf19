import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAuthStore } from '@/frame/session/authStore';
import { Screen } from '@/ui/screen/Screen';
import { Skeleton } from '@/ui/Skeleton';
import { EditForm } from './editor/EditForm';
import { EditLoadError } from './editor/EditLoadError';
import { useScenarioForEdit } from './queries';

/** Changes a scenario's entry. Who may is for the service to say. */
export function ScenarioEditScreen({ id }: { id: string }) {
  const { t } = useTranslation('scenario');
  const userId = useAuthStore((state) => state.user?._id);
  // Nobody finds what the last person had typed.
  if (userId) return <EditLoader key={userId} id={id} />;
  return <Screen title={t('edit.scenario_edit')} membersOnly signInLabel={t('publish.sign_in')} />;
}

function EditLoader({ id }: { id: string }) {
  const { t } = useTranslation('scenario');
  const { data, error, refetch } = useScenarioForEdit(id);
  if (data) return <EditForm key={data._id} scenario={data} />;
  return (
    <Screen title={t('edit.scenario_edit')}>
      {error ? <EditLoadError scenarioId={id} error={error} onRetry={refetch} /> : <EditSkeleton />}
    </Screen>
  );
}

const EditSkeleton = () => (
  <View className="gap-8 p-4">
    {[0, 1, 2].map((group) => (
      <View key={group} className="gap-3">
        <Skeleton width={110} height={16} />
        <Skeleton width="100%" height={48} borderRadius={12} />
        <Skeleton width="100%" height={48} borderRadius={12} />
      </View>
    ))}
  </View>
);
