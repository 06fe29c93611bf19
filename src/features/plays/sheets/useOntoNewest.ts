import { useRef } from 'react';
import { isEqual } from '@/frame/write/changes';

/**
 * For what the service takes only as a whole, such as an album or a note: others write on it too, so one's own changes go
 * onto what there is by now. After a lost answer that may be what was sent.
 */
export function useOntoNewest<Whole>(
  opened: Whole,
  merge: (opened: Whole, own: Whole, newest: Whole) => Whole,
): (own: Whole, newest: Whole) => Whole {
  const sent = useRef<{ own: Whole; whole: Whole }>(undefined);
  return (own, newest) => {
    const before = sent.current && isEqual(newest, sent.current.whole) ? sent.current.own : opened;
    const whole = isEqual(newest, before) ? own : merge(before, own, newest);
    sent.current = { own, whole };
    return whole;
  };
}
