import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Pendant } from '@/contract/pendant';
import type { UserDto } from '@/contract/user';
import { useCurrentUser } from '@/frame/session/currentUser';
import { Button } from '@/ui/Button';
import { PendantAvatar } from '@/ui/people/PendantAvatar';
import { LoadError } from '@/ui/screen/LoadError';
import { SkeletonCircle } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useOwnPendants, useWearPendant } from '../queries';

/** The member's pendants, each tried on their own picture. */
export function PendantGrid() {
  const { t } = useTranslation('account');
  const { data: user } = useCurrentUser();
  const { data: pendants, error } = useOwnPendants();
  const wear = useWearPendant();
  if (error && !pendants) return <LoadError inline error={error} />;
  if (!pendants || !user) {
    return (
      <View aria-busy className="flex-row justify-evenly py-8">
        <SkeletonCircle size={56} />
        <SkeletonCircle size={56} />
      </View>
    );
  }
  if (!pendants.length) {
    return (
      <Text size="sm" className="py-10 text-center text-muted-foreground">
        {t('no_pendants')}
      </Text>
    );
  }
  return (
    <View className="flex-row flex-wrap py-4">
      {pendants.map((pendant) => {
        // The member's record knows the worn one by its picture only.
        const isActive = pendant.url === user.pendantUrl;
        return (
          <PendantTile
            key={pendant.id}
            pendant={pendant}
            user={user}
            isActive={isActive}
            isPending={wear.isPending}
            onToggle={() => wear.mutate(isActive ? null : pendant.id)}
          />
        );
      })}
    </View>
  );
}

interface PendantTileProps {
  pendant: Pendant;
  user: UserDto;
  isActive: boolean;
  isPending: boolean;
  onToggle: () => void;
}

function PendantTile({ pendant, user, isActive, isPending, onToggle }: PendantTileProps) {
  const { t } = useTranslation('account');
  return (
    <View className="w-1/2 items-center gap-3 px-2 py-3">
      <View className="p-4">
        <PendantAvatar avatarUrl={user.avatarUrl} pendantUrl={pendant.url} name={user.nickName} size={56} />
      </View>
      <Text size="sm" numberOfLines={1} className="max-w-full">
        {pendant.name}
      </Text>
      <Button size="sm" variant={isActive ? 'outline' : 'default'} disabled={isPending} onPress={onToggle}>
        {t(isActive ? 'pendant_deactivate' : 'pendant_activate')}
      </Button>
    </View>
  );
}
