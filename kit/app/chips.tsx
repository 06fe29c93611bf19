/*
 * Shows filter chips, tags and badges, some of which respond to presses. The chosen filter and a
 * press counter live in the page and flow back into the labels and active flags.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Badge, PressableBadge } from '@/ui/Badge';
import { FilterChip } from '@/ui/fields/FilterChip';
import { Tag } from '@/ui/Tag';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

/**
 * Each label doubles as React key and as the value held in the filter state, so labels must be
 * unique.
 */
const FILTERS = ['All', 'Unread', '点赞', 'Replies'];

export default function ChipsPage() {
  // Removing the Horror chip sets this back to All; the chip itself stays, as its active flag is
  // fixed. Unread gets its count of 120 even while chosen, so hiding it then is up to FilterChip.
  const [filter, setFilter] = useState('All');
  const [presses, setPresses] = useState(0);
  return (
    <Page>
      <Sample title="Filter chips; the current one has no count" row>
        {FILTERS.map((label) => (
          <FilterChip
            key={label}
            label={label}
            badge={label === 'Unread' ? 120 : undefined}
            active={label === filter}
            onPress={() => setFilter(label)}
          />
        ))}
      </Sample>
      <Sample title="A choice that can be taken back" row>
        <FilterChip label="Horror" active onRemove={() => setFilter('All')} />
      </Sample>
      <Sample title="Tags" row>
        <Tag label="Spoiler" />
        <Tag label="剧透" size="md" />
        <Tag label={`Pressed ${presses} times`} onPress={() => setPresses(presses + 1)} />
        <View className="w-32">
          <Tag label="A label that is longer than its place" />
        </View>
      </Sample>
      <Sample title="Badges" row>
        {(['default', 'secondary', 'destructive', 'outline'] as const).map((variant) => (
          <Badge key={variant} variant={variant}>
            <Text>{variant}</Text>
          </Badge>
        ))}
        {(['sm', 'default', 'lg'] as const).map((size) => (
          <PressableBadge key={size} size={size}>
            <Text>{size}</Text>
          </PressableBadge>
        ))}
      </Sample>
    </Page>
  );
}
