import { HelpWantedScreen } from '@/features/community/HelpWantedScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function HelpWantedRoute() {
  return <HelpWantedScreen kind={useTextParam('kind')} />;
}
