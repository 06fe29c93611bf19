import { TagForumScreen } from '@/features/tags/TagForumScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function TagForumRoute() {
  return <TagForumScreen name={useTextParam('name') ?? ''} />;
}
