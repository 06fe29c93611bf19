import { ChangelogDetailScreen } from '@/features/community/ChangelogDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function ChangelogDetailRoute() {
  return <ChangelogDetailScreen id={useIdParam()} />;
}
