export { ScenarioScreen as default } from '@/features/scenarios/ScenarioScreen';
