import { useTranslation } from 'react-i18next';
import type { PagedQuery } from '@/ui/lists/PagedList';
import { LoadError } from '@/ui/screen/LoadError';
import { MoreLink } from './MoreLink';

/** At the end of comments that grow page by page, while there are more. */
export function NextPage({ query }: { query: PagedQuery }) {
  const { t } = useTranslation('forum');
  const { hasNextPage, isFetching, isFetchNextPageError, error, fetchNextPage } = query;
  if (!hasNextPage) return null;
  if (isFetchNextPageError && !isFetching) return <LoadError inline error={error} onRetry={fetchNextPage} />;
  return <MoreLink label={t('load_more')} isLoading={isFetching} onPress={() => void fetchNextPage()} />;
}
