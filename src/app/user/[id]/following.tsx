import { FollowListScreen } from '@/features/people/FollowListScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function FollowingRoute() {
  return <FollowListScreen userId={useIdParam()} type="followings" />;
}
