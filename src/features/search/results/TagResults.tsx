import { useTranslation } from 'react-i18next';
import type { TagListItem } from '@/contract/tag';
import { TagCard, TagCardSkeleton } from '../cards/TagCard';
import { useFoundTags } from '../queries';
import { FoundList } from './FoundList';

export function TagResults({ keyword }: { keyword: string }) {
  const { t } = useTranslation('discover');
  return (
    <FoundList
      query={useFoundTags(keyword)}
      keyOf={idOf}
      renderFind={(tag) => <TagCard tag={tag} />}
      skeleton={<TagCardSkeleton />}
      empty={t('search.noTag')}
    />
  );
}

const idOf = (tag: TagListItem) => tag.id;
