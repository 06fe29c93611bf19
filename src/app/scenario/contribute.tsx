import { CreateScenarioScreen } from '@/features/scenarioEditor/CreateScenarioScreen';

export default function ContributeScenarioScreen() {
  return <CreateScenarioScreen isForeign />;
}
