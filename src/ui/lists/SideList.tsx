import type { ComponentProps } from 'react';
// oxlint-disable-next-line no-restricted-imports -- this is the one for all
import { FlatList } from 'react-native';

/** Rows side by side that are many, or grow. A few stand in a `Scroll`. */
export function SideList<Item>(props: Omit<ComponentProps<typeof FlatList<Item>>, 'horizontal'>) {
  return <FlatList horizontal showsHorizontalScrollIndicator={false} keyboardShouldPersistTaps="handled" {...props} />;
}
