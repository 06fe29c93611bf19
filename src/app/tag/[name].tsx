import { TagScreen } from '@/features/tags/TagScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function TagRoute() {
  return <TagScreen name={useTextParam('name') ?? ''} />;
}
