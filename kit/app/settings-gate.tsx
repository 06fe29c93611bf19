import { useEffect } from 'react';
import { useAuthStore } from '@/frame/session/authStore';
import { SettingsFrame } from '@/ui/settings/SettingsFrame';

export default function SettingsGatePage() {
  // The gallery has no session to look for.
  useEffect(() => useAuthStore.setState({ isInitialized: true }), []);
  return <SettingsFrame title="Notifications" />;
}
