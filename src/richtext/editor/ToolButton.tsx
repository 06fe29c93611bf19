import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { cn } from '@/theme/cn';

export const TOOL_SIZE = 44;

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
      className={cn('items-center justify-center rounded-lg active:bg-accent', disabled && 'opacity-40')}
      style={{ width: TOOL_SIZE, height: TOOL_SIZE }}
    >
      {children}
    </Pressable>
  );
}
