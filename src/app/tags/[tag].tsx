import { Redirect } from 'expo-router';
import { useTextParam } from '@/frame/links/routeParams';

/** Older links. */
export default function LegacyHashtagRoute() {
  return <Redirect href={{ pathname: '/tag/[name]/status', params: { name: useTextParam('tag') ?? '' } }} />;
}
