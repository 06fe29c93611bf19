import { SearchRedirect } from '@/features/search/SearchRedirect';

export default function SearchTopicRedirect() {
  return <SearchRedirect tab="topic" />;
}
