import { useRef } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type { StatusListRef } from '../StatusList';

/** So much of the post above stays in sight. */
const MARGIN = 8;

/** Opens a thread at the post that people came for. What it answers waits above, one pull away. */
export function useOpenAtStatus() {
  const list = useRef<StatusListRef>(null);
  const isOpen = useRef(false);
  function onAncestorsLayout({ nativeEvent }: LayoutChangeEvent) {
    if (isOpen.current) return;
    isOpen.current = true;
    // The list knows of its new header in the next frame.
    requestAnimationFrame(() =>
      list.current?.scrollToOffset({ offset: nativeEvent.layout.height - MARGIN, animated: false }),
    );
  }
  return { list, onAncestorsLayout };
}
