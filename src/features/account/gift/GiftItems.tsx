import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useCurrentUser } from '@/frame/session/currentUser';
import { Button } from '@/ui/Button';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { Text } from '@/ui/Text';
import { usePendants } from '../queries';

/** What was received, tried on at once. */
export function GiftItems({ pendantIds }: { pendantIds: string[] }) {
  const router = useRouter();
  const { t } = useTranslation('account');
  const { data: user } = useCurrentUser();
  const { data: pendants = [] } = usePendants(pendantIds);
  return (
    <View className="items-center gap-6">
      <View className="flex-row flex-wrap justify-center gap-8">
        {user &&
          pendants.map(({ id, name, url }) => (
            <View key={id} className="items-center gap-3 p-4">
              <PendantAvatar
                avatarUrl={user.avatarUrl}
                pendantUrl={url}
                name={user.nickName}
                size={64}
                neighbour="bottom"
              />
              <Text size="sm" className="text-muted-foreground">
                {name}
              </Text>
            </View>
          ))}
      </View>
      <Button className="w-full" onPress={() => router.push('/settings/avatar')}>
        {t('gift_go_setting')}
      </Button>
    </View>
  );
}
