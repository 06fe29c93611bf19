import { useRouter, type Href } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import { Overlay } from '@/ui/overlay/Overlay';
import { LoadError } from '@/ui/screen/LoadError';
import { usePublicProfile } from '../queries';
import { UserCardBody } from './UserCardBody';
import { UserCardSkeleton } from './UserCardSkeleton';
import { useSwipeDown } from './useSwipeDown';

interface UserCardSheetProps {
  userId: string;
  visible: boolean;
  onClose: () => void;
  onHidden: () => void;
}

export function UserCardSheet({ userId, visible, onClose, onHidden }: UserCardSheetProps) {
  const router = useRouter();
  const { t } = useTranslation();
  const profile = usePublicProfile(userId);
  const swipe = useSwipeDown(onClose);

  const navigate = (href: Href) => {
    onClose();
    router.push(href);
  };

  return (
    <Overlay
      visible={visible}
      onClose={onClose}
      onHidden={onHidden}
      placement="bottom"
      label={profile.data?.nickName}
      closeLabel={t('common.close')}
    >
      <GestureDetector gesture={swipe} touchAction="pan-x">
        <View className="overflow-hidden rounded-t-3xl bg-background pb-safe-offset-5">
          {profile.data ? (
            <UserCardBody user={profile.data} refreshing={profile.isFetching} onNavigate={navigate} />
          ) : profile.isError ? (
            <LoadError error={profile.error} />
          ) : (
            <UserCardSkeleton />
          )}
        </View>
      </GestureDetector>
    </Overlay>
  );
}
