import { RateEditorScreen } from '@/features/reviews/RateEditorScreen';
import { useTextParam } from '@/frame/routeParams';

export default function RateEditorRoute() {
  return <RateEditorScreen modId={useTextParam('modId') ?? ''} score={useTextParam('score')} />;
}
