import { PlayInviteScreen } from '@/features/plays/PlayInviteScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function PlayInviteRoute() {
  return <PlayInviteScreen code={useTextParam('code') ?? ''} />;
}
