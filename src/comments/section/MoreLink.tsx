import type { ReactNode } from 'react';
import { Pressable } from 'react-native';
import { Text } from '@/ui/Text';

interface MoreLinkProps {
  label: string;
  disabled?: boolean;
  onPress: () => void;
  /** In place of the label, such as while more is on its way. */
  children?: ReactNode;
}

export function MoreLink({ label, disabled = false, onPress, children }: MoreLinkProps) {
  return (
    <Pressable
      role="button"
      aria-label={label}
      disabled={disabled}
      hitSlop={8}
      onPress={() => onPress()}
      className="min-h-7 justify-center self-start"
    >
      {children || (
        <Text size="sm" weight="medium" className="text-primary">
          {label}
        </Text>
      )}
    </Pressable>
  );
}
