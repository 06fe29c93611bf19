import { useImperativeHandle, type ComponentProps } from 'react';
import { ScrollView } from 'react-native';
import { cn } from '@/theme/cn';
import { useKeepFocusedInputVisible } from './useKeepFocusedInputVisible';

/** Scrolls what people type in: the focused field stays above the keyboard, and one tap is enough for a button. */
export function FormScroll({ className, ref, ...props }: ComponentProps<typeof ScrollView>) {
  const keepInputVisible = useKeepFocusedInputVisible();
  useImperativeHandle(ref, () => keepInputVisible.ref.current!);
  return (
    <ScrollView
      {...keepInputVisible}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      className={cn('flex-1', className)}
      {...props}
    />
  );
}
