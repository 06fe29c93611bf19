import { useRouter } from 'expo-router';
import NotebookPen from 'lucide-react-native/icons/notebook-pen';
import { useTranslation } from 'react-i18next';
import type { ModDetail } from '@/contract/mod';
import { playModRefOf } from '@/features/plays/playModRefOf';
import { showQuickLog } from '@/features/plays/showQuickLog';
import { useAuthStore } from '@/frame/authStore';
import { ActionButton } from './ActionButton';

export function LogPlayButton({ scenario }: { scenario: ModDetail }) {
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  return (
    <ActionButton
      icon={NotebookPen}
      label={t('detail.log_play')}
      onPress={() => (isSignedIn ? showQuickLog(playModRefOf(scenario)) : router.push('/(auth)/sign-in'))}
    />
  );
}
