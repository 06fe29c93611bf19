import { useEffect } from 'react';

import type { ViewRef } from './useOnScreen';

/** Tells whether any part of the view can be seen: now, and whenever that changes. */
export function useOnScreen(view: ViewRef, onChange: (onScreen: boolean) => void): void {
  useEffect(() => {
    const observer = new IntersectionObserver((entries) => onChange(entries.at(-1)!.isIntersecting));
    observer.observe(view.current as unknown as Element);
    return () => observer.disconnect();
  }, [view, onChange]);
}
