import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Screen } from '@/ui/screen/Screen';
import { NewStatusFab } from './NewStatusFab';
import { tagTimelineId, useMarkTimelineSeen } from './seenMarkers';
import { TagTimeline } from './timelines/timelines';

/** The posts with a hashtag. */
export function TagStatusesScreen({ tag }: { tag: string }) {
  const { bottom } = useSafeAreaInsets();
  useMarkTimelineSeen(tagTimelineId(tag));
  return (
    <Screen title={`#${tag}`}>
      <TagTimeline key={tag} tag={tag} bottomInset={bottom + 96} />
      <NewStatusFab bottom={bottom + 24} draft={`#${tag} `} />
    </Screen>
  );
}
