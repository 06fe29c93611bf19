import { View } from 'react-native';
import { Loaded } from '@/ui/screen/Loaded';
import { Skeleton } from '@/ui/Skeleton';
import { useContributionSummary } from '../queries';
import { ContributionCalendar } from './ContributionCalendar';
import { ContributionEmpty } from './ContributionEmpty';
import { MaintainedModList } from './MaintainedModList';
import { SummaryNumbers } from './SummaryNumbers';

/** What somebody has done for the catalogue that everybody shares. */
export function ContributionProfile({ userId }: { userId: string }) {
  const query = useContributionSummary(userId);
  return (
    <Loaded query={query} skeleton={<Placeholder />}>
      {(summary) => {
        const { maintainedMods, longReviews, thanksReceived, likesReceived } = summary;
        if (maintainedMods + longReviews + thanksReceived + likesReceived === 0) return <ContributionEmpty />;
        return (
          <View className="gap-4">
            <SummaryNumbers summary={summary} />
            <ContributionCalendar userId={userId} />
            <MaintainedModList userId={userId} />
          </View>
        );
      }}
    </Loaded>
  );
}

const Placeholder = () => (
  <View aria-busy className="gap-4">
    <Skeleton width="100%" height={160} borderRadius={16} />
    <Skeleton width="100%" height={150} borderRadius={16} />
  </View>
);
