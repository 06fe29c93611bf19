import type { ReactNode } from 'react';
import { KeyboardProvider } from '@/platform/keyboard';
import { ConfirmHost } from './ConfirmHost';
import { SheetHost } from './SheetHost';
import { Toasts } from './Toasts';

/** Around the whole app: what may cover it. Hosts that stand beside the screens open their sheets over them all. */
export function OverlayRoot({ children }: { children: ReactNode }) {
  return (
    <KeyboardProvider>
      <SheetHost>
        {children}
        <ConfirmHost />
      </SheetHost>
      <Toasts />
    </KeyboardProvider>
  );
}
