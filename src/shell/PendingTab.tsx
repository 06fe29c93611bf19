import { View } from 'react-native';
import { NotificationBell } from '@/features/notifications/NotificationBell';
import { useAuthStore } from '@/frame/authStore';
import { MascotScene } from '@/mascot/MascotScene';
import { DrawerMenuButton } from '@/ui/DrawerMenuButton';

/** Stands in for a tab that isn't built yet. */
export function PendingTab() {
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  return (
    <View className="flex-1 bg-background pt-safe">
      <View className="flex-row justify-between px-4 py-2">
        <DrawerMenuButton />
        {isSignedIn && <NotificationBell />}
      </View>
      <View className="flex-1 items-center justify-center px-6">
        <MascotScene name="waiting" className="max-w-80" />
      </View>
    </View>
  );
}
