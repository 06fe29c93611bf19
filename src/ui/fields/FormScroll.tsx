import { useImperativeHandle, type ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { cn } from '@/theme/cn';
import { useKeepFocusedInputVisible } from './useKeepFocusedInputVisible';

/** Scrolls what people type in: the focused field stays above the keyboard, and one tap is enough for a button. */
export function FormScroll({ className, ref, onLayout, onScroll, ...props }: ComponentProps<typeof ScrollView>) {
  // A browser has no such listeners.
  const { ref: area, ...own }: Partial<ReturnType<typeof useKeepFocusedInputVisible>> = useKeepFocusedInputVisible();
  useImperativeHandle(ref, () => area!.current!);
  return (
    <ScrollView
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
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      className={cn('flex-1', className)}
      {...props}
    />
  );
}
