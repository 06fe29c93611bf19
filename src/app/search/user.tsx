import { SearchRedirect } from '@/features/search/SearchRedirect';

export default function SearchUserRedirect() {
  return <SearchRedirect tab="user" />;
}
