import type { Href } from 'expo-router';
import LogOut from 'lucide-react-native/icons/log-out';
import Settings from 'lucide-react-native/icons/settings';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useAuthStore } from '@/frame/session/authStore';
import { MenuItem } from './MenuItem';

export function DrawerFooter({ onOpen }: { onOpen: (href: Href) => void }) {
  const { t } = useTranslation('discover');
  const isSignedIn = useAuthStore((state) => state.user !== null);
  const isBusy = useAuthStore((state) => state.isLoading);
  return (
    <View className="border-t border-border">
      <MenuItem icon={Settings} label={t('nav.settings')} onPress={() => onOpen('/user/settings')} />
      {isSignedIn && (
        <MenuItem icon={LogOut} label={t('nav.signOut')} tone="destructive" isBusy={isBusy} onPress={signOut} />
      )}
    </View>
  );
}

function signOut() {
  // The device is signed out even when the service could not be told.
  useAuthStore.getState().logout().catch(() => undefined);
}
