import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { UserDto } from '@/contract/user';
import { useRatePages } from '@/features/reviews/queries';
import { RateItemSkeleton } from '@/features/reviews/RateItemSkeleton';
import { useAppSettings } from '@/platform/appSettings';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { memberRatesInput, useMemberRatesState } from '../memberRates/memberRatesState';
import { MemberRatesToolbar } from '../memberRates/MemberRatesToolbar';
import { AboutBlock } from './AboutBlock';
import { PlayMarksBlock } from './PlayMarksBlock';
import { sectionsOnly, type TabRows } from './ProfileRow';
import { PublishedWorks } from './PublishedWorks';

/** Who somebody is, what they wrote and played, and their reviews, unless the reader wants none. */
export function useHomeTab(user: UserDto, isOwnProfile: boolean, isVisited: boolean): TabRows {
  const { t } = useTranslation('people');
  const { showReviews } = useAppSettings();
  const [state, change, isReady] = useMemberRatesState();
  const query = useRatePages(memberRatesInput(user._id, state), isVisited && showReviews && isReady);
  const rates = usePageItems(query.data, idOf);

  const sections = (
    <>
      <AboutBlock notice={user.notice} />
      <PublishedWorks userId={user._id} isOwnProfile={isOwnProfile} />
      <PlayMarksBlock user={user} />
    </>
  );
  if (!showReviews) return sectionsOnly(sections);
  return {
    head: (
      <>
        {sections}
        <MemberRatesToolbar rateCount={user.rateCount} state={state} onChange={change} />
      </>
    ),
    query,
    rows: rates.map((rate) => ({ kind: 'rate', id: rate._id, rate })),
    skeleton: (
      <View className="px-4">
        {[0, 1, 2].map((place) => (
          <RateItemSkeleton key={place} showScenario variant="page" showDivider />
        ))}
      </View>
    ),
    empty: state.keyword ? (
      <EmptyState scene="search" title={t('profile.searchByScenarioEmpty')} />
    ) : (
      <EmptyState scene="noReview" title={t('profile.rateListEmpty')} />
    ),
  };
}
