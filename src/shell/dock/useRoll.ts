import { useRef, useState } from 'react';
import { apiClient } from '@/frame/api/apiClient';
import { useOpenLater } from '@/frame/links/useOpenLater';
import i18n from '@/i18n/i18n';
import { hapticLight } from '@/platform/haptics';
import { showError } from '@/ui/overlay/showError';

/** However fast the service answers, the die is seen to roll. */
const SHORTEST_ROLL = 560;

/** Opens a random scenario. One roll at a time. */
export function useRoll() {
  const openLater = useOpenLater();
  const [isRolling, setIsRolling] = useState(false);
  // Two presses may come before the button is drawn disabled.
  const isBusy = useRef(false);

  async function roll() {
    if (isBusy.current) return;
    isBusy.current = true;
    setIsRolling(true);
    hapticLight();
    const open = openLater();
    const [mod] = await Promise.all([randomMod(), wait(SHORTEST_ROLL)]);
    if (mod?._id) open({ pathname: '/scenario/[id]', params: { id: mod._id } });
    else showError(i18n.t('common.error'));
    isBusy.current = false;
    setIsRolling(false);
  }

  return { isRolling, roll };
}

const randomMod = () => apiClient.v2.module.random.query({}).catch(() => null);

const wait = (duration: number) => new Promise((resolve) => setTimeout(resolve, duration));
