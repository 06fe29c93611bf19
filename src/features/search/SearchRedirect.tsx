import { Redirect } from 'expo-router';
import { useTextParam } from '@/frame/links/routeParams';
import type { SearchKind } from './searchTabs';

/** For links that name what they search in their path. */
export function SearchRedirect({ tab }: { tab: SearchKind }) {
  return <Redirect href={{ pathname: '/search', params: { keyword: useTextParam('keyword') ?? '', tab } }} />;
}
