import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { LedgerUser } from '@/contract/contribution';
import { PersonAvatar } from '@/ui/people/PersonAvatar';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useCommunityOverview } from '../queries';
import { CardError } from './CardError';
import { HubCard } from './HubCard';
import { Muted } from './Muted';

/** Whoever did something for the catalogue lately. */
export function CommunityContributors() {
  const { t } = useTranslation('forum');
  const { data, isPending, isError } = useCommunityOverview();
  const month = data?.month;
  return (
    <HubCard title={t('community_month_contributors', { count: month?.total ?? 0 })}>
      {isPending && <Skeleton width="100%" height={56} borderRadius={8} />}
      {isError && !data && <CardError />}
      {month?.users.length === 0 && <Muted>{t('community_month_empty')}</Muted>}
      {!!month?.users.length && (
        <View className="flex-row flex-wrap gap-1.5">
          {month.users.map((user) => (
            <Contributor key={user._id} user={user} />
          ))}
        </View>
      )}
      <Text variant="caption">{t('community_month_caption')}</Text>
    </HubCard>
  );
}

function Contributor({ user: { _id: id, nickName, avatarUrl } }: { user: LedgerUser }) {
  const router = useRouter();
  return (
    <Pressable
      role="link"
      aria-label={nickName}
      hitSlop={3}
      onPress={() => router.push({ pathname: '/user/[id]', params: { id } })}
      className="active:opacity-70"
    >
      <PersonAvatar size={32} uri={avatarUrl} name={nickName} />
    </Pressable>
  );
}
