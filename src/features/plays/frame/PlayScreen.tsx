import type { ReactElement } from 'react';
import { View } from 'react-native';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { Skeleton } from '@/ui/Skeleton';

interface PlayScreenProps<Data> {
  title: string;
  query: Parameters<typeof Loaded<Data>>[0]['query'];
  /** What is said when there is no such play. */
  missing: string;
  children: (data: Data) => ReactElement;
}

/** The frame of every page about plays. */
export function PlayScreen<Data>({ title, query, missing, children }: PlayScreenProps<Data>) {
  return (
    <Screen title={title}>
      <Loaded query={query} skeleton={<PlaySkeleton />} missing={missing}>
        {(data) => (
          <FormScroll contentContainerClassName="gap-5 px-4 pt-4 pb-safe-offset-6">{children(data)}</FormScroll>
        )}
      </Loaded>
    </Screen>
  );
}

export const PlaySkeleton = () => (
  <View className="gap-4 p-4">
    <Skeleton width="100%" height={120} borderRadius={16} />
    <Skeleton width="100%" height={320} borderRadius={16} />
  </View>
);
