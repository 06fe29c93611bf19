import { CollectionDetailScreen } from '@/features/collections/CollectionDetailScreen';
import { useIdParam } from '@/frame/links/routeParams';

export default function CollectionRoute() {
  return <CollectionDetailScreen id={useIdParam()} />;
}
