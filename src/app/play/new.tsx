import { NewPlayScreen } from '@/features/plays/NewPlayScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function NewPlayRoute() {
  return <NewPlayScreen modId={useTextParam('modId')} />;
}
