import { View } from 'react-native';
import type { ModDetail } from '@/contract/mod';
import { RateEntry } from '@/features/reviews/RateEntry';
import { XFollowCard } from '@/ui/XFollowCard';
import { RelatedLinks } from '../RelatedLinks';
import { ScenarioAlbum } from '../ScenarioAlbum';
import { ScenarioInfo } from '../ScenarioInfo';
import { Description } from './Description';
import { DetailActions } from './DetailActions';
import { DetailNav } from './DetailNav';
import { DetailRates } from './DetailRates';
import { ScenarioHead } from './head/ScenarioHead';
import { LogPlayButton } from './LogPlayButton';
import { MergeBanner } from './MergeBanner';
import { ModMaintainers } from './ModMaintainers';
import { PlayMarkButtons } from './PlayMarkButtons';
import { AuthorWorks, RelatedCollections, SimilarScenarios } from './RelatedSections';
import { ScenarioHandouts } from './ScenarioHandouts';
import { DetailScore } from './score/DetailScore';

/** The page beneath the cover. Each section decides by itself whether it has anything to show. */
export function ScenarioBody({ scenario }: { scenario: ModDetail }) {
  const { _id, merge, imageUrls, description, handouts, canEdit } = scenario;
  const isMerged = !!merge?.isMerged;
  return (
    <View className="-mt-10 gap-[18px] px-6">
      <ScenarioHead scenario={scenario} />
      <XFollowCard className="mx-0" />
      {/* What was merged stays to be read; whatever one would do with it belongs to the other scenario. */}
      <View className="gap-4" style={isMerged && { opacity: 0.5, pointerEvents: 'none' }}>
        {merge && !isMerged && <MergeBanner merge={merge} />}
        <DetailScore scenario={scenario} />
        {/* Keyboards and screen readers don't care where fingers may go. */}
        <View className="gap-4" {...{ 'aria-hidden': isMerged, inert: isMerged }}>
          <RateEntry modId={_id} />
          <PlayMarkButtons scenario={scenario} />
          <LogPlayButton scenario={scenario} />
          <DetailActions scenario={scenario} />
        </View>
        <ScenarioAlbum urls={imageUrls} />
        {!!description && <Description text={description} />}
        <RelatedLinks scenario={scenario} />
        <ScenarioInfo scenario={scenario} />
        <ModMaintainers scenario={scenario} />
        <DetailNav scenario={scenario} />
        <SimilarScenarios scenarioId={_id} />
        <ScenarioHandouts scenarioId={_id} handouts={handouts} canEdit={canEdit} />
        <View className="h-px bg-border" />
        <DetailRates scenario={scenario} />
        <AuthorWorks scenarioId={_id} />
        <RelatedCollections scenarioId={_id} />
      </View>
    </View>
  );
}
