import { use, useEffect, useId, useLayoutEffect, useRef } from 'react';
import type { OverlayProps } from './OverlayFrame';
import { SheetHostContext } from './SheetHost';

/**
 * What all sheets and dialogs stand on: the dimmed ground, the way in and out, the back button, the keyboard. It
 * never hides by itself: `onClose` asks for it, and `onHidden` tells when it has left the screen.
 */
export function Overlay(props: OverlayProps) {
  const id = useId();
  const host = use(SheetHostContext);
  if (!host && props.visible) throw new Error('A sheet needs a SheetHost above its opener.');

  // Most sheets of a screen are never opened, and cost nothing until then.
  const wasShown = useRef(false);
  useLayoutEffect(() => {
    if (!props.visible && !wasShown.current) return;
    wasShown.current = true;
    host?.show(id, props);
  });
  useEffect(() => () => host?.drop(id), [host, id]);
  return null;
}
