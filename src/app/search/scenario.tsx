import { SearchRedirect } from '@/features/search/SearchRedirect';

export default function SearchScenarioRedirect() {
  return <SearchRedirect tab="scenario" />;
}
