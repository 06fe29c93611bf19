import { usePreventRemove } from 'expo-router';
import { useLayoutEffect, useRef, type RefObject } from 'react';
import { useIsHere } from '@/frame/links/useIsHere';
import { useLeaveQuestion } from './useLeaveQuestion';

/** All that holds people back from one and the same step, from its first question on. */
const holders = new WeakMap<object, RefObject<() => void>[]>();

/** While it is up, people are asked before the screen goes away: once, however many guards the screen has. */
export function useLeaveGuard(isUp: boolean, onLeave?: () => void) {
  const ask = useLeaveQuestion();
  const isHere = useIsHere();
  const giveUp = useRef(() => {});
  const letGo = usePreventRemove(isUp, ({ data: { action }, repeat }) => {
    const others = holders.get(action);
    if (others) return void others.push(giveUp);
    const all = [giveUp];
    holders.set(action, all);
    ask(() => {
      // What was being sent may have arrived meanwhile, and closed the screen itself.
      if (!isHere()) return;
      holders.delete(action);
      all.forEach(({ current }) => current());
      repeat();
    });
  });
  useLayoutEffect(() => {
    giveUp.current = () => {
      onLeave?.();
      letGo();
    };
  });
}
