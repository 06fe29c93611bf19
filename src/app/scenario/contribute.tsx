import { CreateScenarioScreen } from '@/features/editing/CreateScenarioScreen';

export default function ContributeScenarioScreen() {
  return <CreateScenarioScreen isForeign />;
}
