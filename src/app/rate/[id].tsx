import { RateDetailScreen } from '@/features/reviews/RateDetailScreen';
import { useIdParam } from '@/frame/routeParams';

export default function RateRoute() {
  return <RateDetailScreen id={useIdParam()} />;
}
