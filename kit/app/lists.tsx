/*
 * Tries a paged list against sample data that loads, stays empty, fails or keeps loading. The
 * chosen chip sets the behaviour and the column count, Rows runs the query for it, and PagedList
 * draws rows, skeletons or the empty scene.
 */
import { useInfiniteQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { Pressable, ScrollView, View } from 'react-native';
import { FilterChip } from '@/ui/fields/FilterChip';
import { PagedList } from '@/ui/lists/PagedList';
import { nextPage, usePageItems } from '@/ui/lists/usePageItems';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Skeleton, SkeletonCard, SkeletonCircle, SkeletonText } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { readPage, type Behaviour, type Row } from '../rows';

/**
 * Grid is a layout and not a behaviour of the data: it reads the same rows in two columns.
 */
const BEHAVIOURS: Record<Behaviour | 'grid', string> = {
  rows: '5,000 rows',
  grid: 'Grid',
  empty: 'Empty',
  failing: 'Fails',
  breaking: 'Fails on page 2',
  loading: 'Loading',
};

export default function ListsPage() {
  const [shown, setShown] = useState<Behaviour | 'grid'>('rows');
  // The View around the chips keeps their row at its own height, since a horizontal ScrollView
  // placed directly in the column would grow and take space from the list. The key on Rows
  // remounts it at each switch, so no list state carries over.
  return (
    <View className="flex-1 bg-background">
      <View>
        <ScrollView horizontal contentContainerClassName="gap-2 p-3">
          {Object.entries(BEHAVIOURS).map(([name, label]) => (
            <FilterChip
              key={name}
              label={label}
              active={name === shown}
              onPress={() => setShown(name as typeof shown)}
            />
          ))}
        </ScrollView>
      </View>
      <Rows key={shown} behaviour={shown === 'grid' ? 'rows' : shown} columns={shown === 'grid' ? 2 : 1} />
    </View>
  );
}

function Rows({ behaviour, columns }: { behaviour: Behaviour; columns: number }) {
  // The behaviour is part of the key, so each has its own pages; rows and grid share one. With
  // gcTime 0 the pages are dropped once no list uses them.
  const query = useInfiniteQuery({
    queryKey: ['rows', behaviour],
    queryFn: ({ pageParam }) => readPage(behaviour, pageParam),
    initialPageParam: 1,
    getNextPageParam: nextPage,
    gcTime: 0,
  });
  // Uses the same id as keyOf below, so both agree on what makes a row distinct.
  const rows = usePageItems(query.data, (row) => row.id);
  return (
    <PagedList
      query={query}
      items={rows}
      keyOf={(row) => row.id}
      numColumns={columns}
      renderItem={({ item }) => <RowView row={item} />}
      skeleton={<RowSkeletons />}
      empty={<EmptyState scene="asleep" />}
    />
  );
}

function RowView({ row }: { row: Row }) {
  return (
    <Pressable
      testID="row"
      onPress={() => showSuccess(`Pressed ${row.title}`)}
      className="gap-1 border-b border-border px-4 py-3"
    >
      <Text weight="medium">{row.title}</Text>
      <Text size="sm" className="text-muted-foreground">
        {row.text}
      </Text>
    </Pressable>
  );
}

/**
 * Stands in for the rows through the skeleton prop. Widths come both as percentages and as
 * numbers, and the radius of 9999 on a bar 24 high simply gives round ends.
 */
function RowSkeletons() {
  return (
    <View testID="skeletons" className="gap-4 p-4">
      <View className="flex-row items-center gap-3">
        <SkeletonCircle />
        <View className="flex-1 gap-2">
          <SkeletonText width="70%" />
          <SkeletonText width="40%" />
        </View>
      </View>
      <Skeleton width={300} height={80} />
      <Skeleton width="100%" height={24} borderRadius={9999} animated={false} />
      <SkeletonCard />
    </View>
  );
}
