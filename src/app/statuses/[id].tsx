import { Redirect } from 'expo-router';
import { statusPath } from '@/features/statuses/statusPaths';
import { useIdParam } from '@/frame/links/routeParams';

/** Older links. */
export default function LegacyStatusRoute() {
  return <Redirect href={statusPath(useIdParam())} />;
}
