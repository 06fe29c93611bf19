import type { ComponentProps } from 'react';
import { Pressable } from 'react-native';
import { cn } from '@/theme/cn';
import { Text } from '@/ui/Text';

interface SignInLinkProps extends Pick<ComponentProps<typeof Text>, 'children' | 'size' | 'weight' | 'className'> {
  role?: 'link' | 'button';
  onPress: () => void;
}

export function SignInLink({ role = 'link', onPress, className, ...props }: SignInLinkProps) {
  return (
    <Pressable
      role={role}
      onPress={onPress}
      hitSlop={{ top: 12, bottom: 12, left: 8, right: 8 }}
      className="self-center active:opacity-70"
    >
      <Text className={cn('text-center text-primary', className)} {...props} />
    </Pressable>
  );
}
