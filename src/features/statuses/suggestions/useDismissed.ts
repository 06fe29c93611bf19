import { create } from 'zustand';
import { persistFields } from '@/platform/persistFields';

interface DismissalState {
  hydrated: boolean;
  /** The hints that somebody wants to see no more of. */
  dismissed: Readonly<Record<string, true>>;
}

const useDismissalStore = create<DismissalState>(() => ({ hydrated: false, dismissed: {} }));

persistFields(useDismissalStore, { name: 'orvanel_dismissed', version: 0, fields: ['dismissed'] }).then(() =>
  useDismissalStore.setState({ hydrated: true }),
);

/** Whether a hint was sent away for good, and the way to do so. Nothing shows until that is known. */
export function useDismissed(hint: string) {
  const isDismissed = useDismissalStore(({ hydrated, dismissed }) => !hydrated || !!dismissed[hint]);
  const dismiss = () => useDismissalStore.setState(({ dismissed }) => ({ dismissed: { ...dismissed, [hint]: true } }));
  return [isDismissed, dismiss] as const;
}
