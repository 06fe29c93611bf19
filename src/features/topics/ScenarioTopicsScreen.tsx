import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScenario } from '@/catalogue/useScenario';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { CreateTopicButton } from './CreateTopicButton';
import { TopicList } from './TopicList';

/** What people discuss about one scenario. */
export function ScenarioTopicsScreen({ modId }: { modId: string }) {
  const { t } = useTranslation('forum');
  const { bottom } = useSafeAreaInsets();
  const { data: scenario } = useScenario(modId);
  return (
    <Screen title={t('forum')}>
      <TopicList
        sort="createdAt"
        modId={modId}
        emptyText={t('topic_empty_scenario')}
        renderHeader={() => (
          <Text weight="bold" numberOfLines={2} className="px-4 pb-3">
            {scenario?.title ?? ' '}
          </Text>
        )}
        bottomInset={bottom + 96}
      />
      <CreateTopicButton modId={modId} bottom={bottom + 20} />
    </Screen>
  );
}
