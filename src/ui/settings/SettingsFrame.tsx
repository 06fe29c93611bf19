import type { ComponentProps } from 'react';
import { FormScroll } from '../fields/FormScroll';
import { Screen } from '../screen/Screen';

interface SettingsFrameProps extends Omit<ComponentProps<typeof Screen>, 'membersOnly'> {
  /** False for a screen with a list of its own. */
  scroll?: boolean;
  /** Guests then see a way to sign in instead of the screen. */
  requireAuth?: boolean;
}

/** The frame of the account pages, and of what looks like them. */
export function SettingsFrame({ scroll = true, requireAuth = true, children, ...props }: SettingsFrameProps) {
  return (
    <Screen {...props} membersOnly={requireAuth}>
      {scroll ? <FormScroll contentContainerClassName="gap-5 p-4 pb-safe-offset-8">{children}</FormScroll> : children}
    </Screen>
  );
}
