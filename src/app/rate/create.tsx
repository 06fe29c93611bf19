import { RateEditorScreen } from '@/features/reviews/RateEditorScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function RateEditorRoute() {
  return <RateEditorScreen modId={useTextParam('modId') ?? ''} score={useTextParam('score')} />;
}
