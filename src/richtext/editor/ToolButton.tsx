import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { cn } from '@/theme/cn';

interface ToolButtonProps {
  label: string;
  onPress: () => void;
  disabled?: boolean;
  children: ReactNode;
}

export function ToolButton({ label, onPress, disabled = false, children }: ToolButtonProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={onPress}
      className={cn('h-11 w-11 items-center justify-center rounded-lg active:bg-accent', disabled && 'opacity-40')}
    >
      {children}
    </Pressable>
  );
}
