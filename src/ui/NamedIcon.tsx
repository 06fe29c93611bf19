import { View, type ViewProps } from 'react-native';

/**
 * What only a picture tells, in words for a screen reader. Android leaves out a box that only holds others, and would lose
 * the words with it.
 */
export function NamedIcon({ name, ...props }: ViewProps & { name: string }) {
  return <View role="img" collapsable={false} aria-label={name} {...props} />;
}
