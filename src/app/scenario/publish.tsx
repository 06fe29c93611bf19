import { CreateScenarioScreen } from '@/features/scenarioEditor/CreateScenarioScreen';

export default function PublishScenarioScreen() {
  return <CreateScenarioScreen isForeign={false} />;
}
