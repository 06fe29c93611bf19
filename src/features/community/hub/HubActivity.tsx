import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Skeleton } from '@/ui/Skeleton';
import { FeedLine } from '../feed/FeedLine';
import { useLatestActivity } from '../queries';
import { CardError } from './CardError';
import { HubCard } from './HubCard';
import { Muted } from './Muted';

export function HubActivity() {
  const { t } = useTranslation('forum');
  const { data, isPending, isError } = useLatestActivity();
  return (
    <HubCard title={t('community_hub_activity')} href="/community/activity">
      {isPending && <Skeleton width="100%" height={160} borderRadius={8} />}
      {isError && !data && <CardError />}
      {data?.data.length === 0 && <Muted>{t('community_feed_empty')}</Muted>}
      {!!data?.data.length && (
        // The card's own edge closes the last line.
        <View className="-my-3 overflow-hidden">
          <View className="-mb-px">
            {data.data.map((item) => (
              <FeedLine key={item.id} item={item} />
            ))}
          </View>
        </View>
      )}
    </HubCard>
  );
}
