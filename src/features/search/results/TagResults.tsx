import { useTranslation } from 'react-i18next';
import { TagCard, TagCardSkeleton } from '../cards/TagCard';
import { useFoundTags } from '../queries';
import { FoundList } from './FoundList';

export function TagResults({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  return (
    <FoundList
      query={useFoundTags(keyword)}
      renderFind={(tag) => <TagCard tag={tag} />}
      skeleton={<TagCardSkeleton />}
      empty={t('search.noTag')}
    />
  );
}
