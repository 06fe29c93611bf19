import { View } from 'react-native';
import { useAuthStore } from '@/frame/session/authStore';
import { Spinner } from '@/ui/Spinner';
import { GuestWelcome } from './profile/GuestWelcome';
import { UserDetailScreen } from './UserDetailScreen';

/** The profile tab: one's own page, or what a guest would gain. Members never see the latter while the app starts. */
export function ProfileScreen({ tab }: { tab?: string }) {
  const id = useAuthStore((state) => (state.isAuthenticated ? state.user?._id : undefined));
  const isInitialized = useAuthStore((state) => state.isInitialized);
  if (id) return <UserDetailScreen id={id} tab={tab} embeddedInTab />;
  if (isInitialized) return <GuestWelcome />;
  return (
    <View className="flex-1 items-center justify-center bg-background">
      <Spinner size="large" />
    </View>
  );
}
