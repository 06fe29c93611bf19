import type { UserDto } from '@/contract/user';
import { AccountPlays } from '@/features/plays/AccountPlays';
import { ContributionProfile } from '../contribution/ContributionProfile';
import type { ProfileTab } from '../profile/profileTabs';
import { sectionsOnly, type TabRows } from './ProfileRow';
import { useCollectionTab } from './useCollectionTab';
import { useHomeTab } from './useHomeTab';
import { useStatusTab } from './useStatusTab';
import { useTopicTab } from './useTopicTab';

/** What the open tab shows. The others keep what they have read, but a tab that was never opened reads nothing. */
export function useProfileTabRows(
  user: UserDto,
  isOwnProfile: boolean,
  activeTab: ProfileTab,
  visitedTabs: ReadonlySet<ProfileTab>,
): TabRows {
  const home = useHomeTab(user, isOwnProfile, visitedTabs.has('home'));
  const status = useStatusTab(user._id, visitedTabs.has('status'));
  const topic = useTopicTab(user._id, visitedTabs.has('topic'));
  const collection = useCollectionTab(user._id, isOwnProfile, visitedTabs.has('collection'));
  switch (activeTab) {
    case 'home':
      return home;
    case 'status':
      return status;
    case 'topic':
      return topic;
    case 'collection':
      return collection;
    case 'play':
      return sectionsOnly(<AccountPlays userId={user._id} playedCount={user.playedCount ?? 0} />);
    case 'contribution':
      return sectionsOnly(<ContributionProfile userId={user._id} />);
  }
}
