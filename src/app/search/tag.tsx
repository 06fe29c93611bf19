import { SearchRedirect } from '@/features/search/SearchRedirect';

export default function SearchTagRedirect() {
  return <SearchRedirect tab="tag" />;
}
