import { useTranslation } from 'react-i18next';
import { EmptyState } from '@/ui/screen/EmptyState';
import { LoadError } from '@/ui/screen/LoadError';
import type { useCollectionItems } from '../queries';
import { ItemsSkeleton } from './ItemsSkeleton';

interface NoItemsProps {
  query: ReturnType<typeof useCollectionItems>;
  canEdit: boolean;
}

/** Stands where the scenarios would: they are on their way, could not be read, or there are none. */
export function NoItems({ query: { isPending, error, data }, canEdit }: NoItemsProps) {
  const { t } = useTranslation('people');
  if (isPending) return <ItemsSkeleton />;
  if (!data) return <LoadError error={error} />;
  return <EmptyState compact title={t(canEdit ? 'collection.itemsEmptySelf' : 'collection.itemsEmpty')} />;
}
