import { useImperativeHandle, type ComponentProps } from 'react';
import { cn } from '@/theme/cn';
import { Scroll } from '../lists/Scroll';
import { useKeepFocusedInputVisible } from './useKeepFocusedInputVisible';

/** Scrolls what people type in: the focused field stays above the keyboard. */
export function FormScroll({ className, ref, onLayout, onScroll, ...props }: ComponentProps<typeof Scroll>) {
  // A browser has no such listeners.
  const { ref: area, ...own }: Partial<ReturnType<typeof useKeepFocusedInputVisible>> = useKeepFocusedInputVisible();
  useImperativeHandle(ref, () => area!.current!);
  return (
    <Scroll
      {...own}
      ref={area}
      onLayout={(event) => {
        own.onLayout?.(event);
        onLayout?.(event);
      }}
      onScroll={(event) => {
        own.onScroll?.(event);
        onScroll?.(event);
      }}
      showsVerticalScrollIndicator={false}
      className={cn('flex-1', className)}
      {...props}
    />
  );
}
