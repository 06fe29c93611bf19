import { CreateScenarioScreen } from '@/features/editing/CreateScenarioScreen';

export default function PublishScenarioScreen() {
  return <CreateScenarioScreen isForeign={false} />;
}
