import { useTranslation } from 'react-i18next';
import { NextPage } from '@/ui/lists/NextPage';
import type { PagedQuery } from '@/ui/lists/PagedQuery';
import { MoreLink } from './MoreLink';

/** At the end of comments that grow page by page. */
export function MoreComments({ query }: { query: PagedQuery }) {
  const { t } = useTranslation('forum');
  return (
    <NextPage query={query}>
      <MoreLink label={t('load_more')} isLoading={query.isFetching} onPress={() => void query.fetchNextPage()} />
    </NextPage>
  );
}
