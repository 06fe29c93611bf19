import { UserDetailScreen } from '@/features/people/UserDetailScreen';
import { useIdParam, useTextParam } from '@/frame/links/routeParams';

export default function UserRoute() {
  return <UserDetailScreen id={useIdParam()} tab={useTextParam('tab')} />;
}
