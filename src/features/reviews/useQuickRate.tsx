import { useRouter } from 'expo-router';
import { useState } from 'react';
import { useAuthStore } from '@/frame/authStore';
import { QuickRateSheet } from './quickRate/QuickRateSheet';

/** Opens the sheet for a quick review. Whoever uses it draws `sheet` once, anywhere. */
export function useQuickRate(modId: string) {
  const router = useRouter();
  const [opening, setOpening] = useState<{ visible: boolean; score?: number; count: number }>({
    visible: false,
    count: 0,
  });

  function open(score?: number) {
    if (!useAuthStore.getState().isAuthenticated) return router.push('/(auth)/sign-in');
    setOpening(({ count }) => ({ visible: true, score, count: count + 1 }));
  }

  const sheet = (
    <QuickRateSheet
      modId={modId}
      visible={opening.visible}
      score={opening.score}
      formKey={opening.count}
      onClose={() => setOpening((current) => ({ ...current, visible: false }))}
    />
  );
  return { open, sheet };
}
