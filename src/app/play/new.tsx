import { NewPlayScreen } from '@/features/plays/NewPlayScreen';
import { useTextParam } from '@/frame/routeParams';

export default function NewPlayRoute() {
  return <NewPlayScreen modId={useTextParam('modId')} />;
}
