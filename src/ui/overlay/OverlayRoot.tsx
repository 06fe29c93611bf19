import type { ReactNode } from 'react';
import { KeyboardProvider } from '@/platform/keyboard';
import { Late } from '../Late';
import { ConfirmHost } from './ConfirmHost';
import { SheetHost } from './SheetHost';

const loadToasts = () => import('./Toasts').then(({ Toasts }) => Toasts);

/** Around the whole app: what may cover it. Hosts that stand beside the screens open their sheets over them all. */
export function OverlayRoot({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <SheetHost>
        {children}
        <ConfirmHost />
      </SheetHost>
      <Late load={loadToasts} />
    </KeyboardProvider>
  );
}
