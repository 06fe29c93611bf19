import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { cn } from '@/theme/cn';

interface TextLinkProps {
  onPress: () => void;
  /** A colour other than the usual one. */
  className?: string;
  children?: ReactNode;
}

/** A link within a sentence. Its line tells it from the words around it where the colour alone doesn't. */
export const TextLink = ({ className, ...props }: TextLinkProps) => (
  <Text role="link" className={cn('text-primary underline', className)} {...props} />
);
