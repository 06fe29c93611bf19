import type { ReactNode } from 'react';
import { KeyboardProvider } from '@/platform/keyboard';
import { Late } from '../Late';
import { ConfirmHost } from './ConfirmHost';
import { SheetHost } from './SheetHost';
import { Toasts } from './Toasts';

/** Runs late, but is there from the start: without a connection nothing more would load to tell people so. */
const loadToasts = async () => Toasts;

/** Around the whole app: what may cover it. Hosts that stand beside the screens open their sheets over them all. */
export function OverlayRoot({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <SheetHost isAboveScreens>
        {children}
        <ConfirmHost />
      </SheetHost>
      <Late load={loadToasts} />
    </KeyboardProvider>
  );
}
