import { GiftScreen } from '@/features/account/GiftScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function GiftRoute() {
  return <GiftScreen code={useTextParam('code')} />;
}
