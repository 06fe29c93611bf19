import { StatusThreadScreen } from '@/features/statuses/StatusThreadScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function StatusRoute() {
  return <StatusThreadScreen statusId={useIdParam()} />;
}
