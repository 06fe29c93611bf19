import { View } from 'react-native';
import { CollectionRow } from '@/features/collections/CollectionRow';
import { RateItem } from '@/features/reviews/RateItem';
import { StatusCard } from '@/features/statuses/StatusCard';
import { TopicCard } from '@/features/topics/TopicCard';
import type { ProfileRow } from './ProfileRow';

export function ProfileRowView({ row, isLast }: { row: ProfileRow; isLast: boolean }) {
  switch (row.kind) {
    case 'rate':
      return (
        <View className="px-4">
          <RateItem rate={row.rate} showScenario variant="page" showDivider={!isLast} />
        </View>
      );
    case 'status':
      return <StatusCard status={row.status} showPinned={row.isPinned} />;
    case 'topic':
      return <TopicCard topic={row.topic} style={CARD} />;
    case 'collection':
      return (
        <View style={CARD}>
          <CollectionRow collection={row.collection} />
        </View>
      );
  }
}

const CARD = { marginHorizontal: 16, marginBottom: 12 };
