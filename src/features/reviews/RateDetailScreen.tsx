import { useRef, type ComponentRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type ScrollView } from 'react-native';
import { CommentSection } from '@/comments/CommentSection';
import type { Rate } from '@/contract/rate';
import { FormScroll } from '@/ui/fields/FormScroll';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { useRefresh } from '@/ui/lists/useRefresh';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { RateAuthorBlock } from './detail/RateAuthorBlock';
import { RateDetailBody } from './detail/RateDetailBody';
import { RateDetailSkeleton } from './detail/RateDetailSkeleton';
import { RateFloatingBar } from './detail/RateFloatingBar';
import { RateMenu } from './detail/RateMenu';
import { RateScenarioStrip } from './detail/RateScenarioStrip';
import { useRate, useReadRateAgain } from './queries';

/** One review in full, with its comments. */
export function RateDetailScreen({ id }: { id: string }) {
  const { t } = useTranslation();
  const query = useRate(id);
  return (
    <Screen title={t('rate.title')} right={query.data && <RateMenu key={id} rate={query.data} />}>
      <Loaded query={query} skeleton={<RateDetailSkeleton />} missing={t('rate.notFound')}>
        {(rate) => <LoadedRate key={id} rate={rate} />}
      </Loaded>
    </Screen>
  );
}

function LoadedRate({ rate }: { rate: Rate }) {
  const scroll = useRef<ComponentRef<typeof ScrollView>>(null);
  const commentsAt = useRef(0);
  const [isRefreshing, refresh] = useRefresh(useReadRateAgain(rate._id));
  return (
    <>
      <FormScroll
        ref={scroll}
        refreshControl={<RefreshControl refreshing={isRefreshing} onRefresh={refresh} />}
        // The last comment can be scrolled clear of the bar, and a browser does so with the focused field.
        className="web:scroll-pb-[92px]"
        contentContainerClassName="pb-safe-offset-[92px]"
      >
        <RateScenarioStrip mod={rate.mod} />
        <RateAuthorBlock rate={rate} />
        <RateDetailBody rate={rate} />
        <View
          className="border-t border-border p-4"
          onLayout={({ nativeEvent }) => {
            commentsAt.current = nativeEvent.layout.y;
          }}
        >
          <CommentSection targetName="Rate" targetId={rate._id} count={rate.commentCount} />
        </View>
      </FormScroll>
      <RateFloatingBar
        rate={rate}
        onComments={() => scroll.current?.scrollTo({ y: commentsAt.current, animated: true })}
      />
    </>
  );
}
