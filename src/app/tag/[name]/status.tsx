import { TagStatusesScreen } from '@/features/statuses/TagStatusesScreen';
import { useTextParam } from '@/frame/links/routeParams';

export default function TagStatusRoute() {
  return <TagStatusesScreen tag={useTextParam('name') ?? ''} />;
}
