import { FollowListScreen } from '@/features/people/FollowListScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function FollowersRoute() {
  return <FollowListScreen userId={useIdParam()} type="followers" />;
}
