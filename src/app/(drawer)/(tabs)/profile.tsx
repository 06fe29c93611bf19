import { ProfileScreen } from '@/features/people/ProfileScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function ProfileRoute() {
  return <ProfileScreen tab={useTextParam('tab')} />;
}
