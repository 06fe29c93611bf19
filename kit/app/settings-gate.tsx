import { useEffect } from 'react';
import { useAuthStore } from '@/frame/session/authStore';
import { SettingsScreen } from '@/ui/settings/SettingsScreen';

export default function SettingsGatePage() {
  // The gallery has no session to look for.
  useEffect(() => useAuthStore.setState({ isInitialized: true }), []);
  return <SettingsScreen title="Notifications" />;
}
