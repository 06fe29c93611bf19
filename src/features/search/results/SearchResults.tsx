import { useSearchPreview } from '../queries';
import type { SearchKind, SearchTab } from '../searchTabs';
import { ScenarioResults } from './ScenarioResults';
import { SearchAll } from './SearchAll';
import { SearchTabBar } from './SearchTabBar';
import { TagResults } from './TagResults';
import { TopicResults } from './TopicResults';
import { UserResults } from './UserResults';

const LISTS = { scenario: ScenarioResults, tag: TagResults, topic: TopicResults, user: UserResults };

interface SearchResultsProps {
  keyword: string;
  tab: SearchTab;
  onTab: (tab: SearchTab) => void;
  /** Shows all of one kind. */
  onMore: (kind: SearchKind) => void;
}

export function SearchResults({ keyword, tab, onTab, onMore }: SearchResultsProps) {
  // Also for the other tabs, whose counts it has.
  const preview = useSearchPreview(keyword);
  const List = tab === 'all' ? null : LISTS[tab];
  return (
    <>
      <SearchTabBar active={tab} preview={preview} onChange={onTab} />
      {List ? (
        <List key={keyword} keyword={keyword} />
      ) : (
        <SearchAll key={keyword} keyword={keyword} preview={preview} onMore={onMore} />
      )}
    </>
  );
}
