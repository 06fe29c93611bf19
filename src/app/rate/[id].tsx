import { RateDetailScreen } from '@/features/reviews/RateDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function RateRoute() {
  return <RateDetailScreen id={useIdParam()} />;
}
