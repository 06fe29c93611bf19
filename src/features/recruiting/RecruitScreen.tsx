import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useScenario } from '@/catalogue/useScenario';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { Skeleton } from '@/ui/Skeleton';
import { RecruitBuilder } from './builder/RecruitBuilder';

/** Makes a poster and a post that look for players of a scenario, or for somebody to lead it. */
export function RecruitScreen({ id }: { id: string }) {
  const { t } = useTranslation('scenario');
  return (
    <Screen title={t('recruit.page_title')} backLabel={t('recruit.back')}>
      <Loaded query={useScenario(id)} skeleton={<BuilderSkeleton />}>
        {(scenario) => <RecruitBuilder key={scenario._id} scenario={scenario} />}
      </Loaded>
    </Screen>
  );
}

function BuilderSkeleton() {
  return (
    <View className="gap-4 p-4">
      <Skeleton width="100%" height={200} borderRadius={10} />
      <Skeleton width="100%" height={42} borderRadius={12} />
    </View>
  );
}
