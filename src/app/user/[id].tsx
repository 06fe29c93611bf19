import { UserPlaysScreen } from '@/features/plays/UserPlaysScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function UserRoute() {
  return <UserPlaysScreen id={useIdParam()} />;
}
