/*
 * Shows date fields for a past play, a planned one and a date that may be unset. Each field is
 * controlled: edits go to state and come back as its value.
 */
import { useState } from 'react';
import type { PlayDate } from '@/features/plays/fields/playDate';
import { WhenField } from '@/features/plays/fields/WhenField';
import { DateInput } from '@/ui/fields/DateInput';
import { formatDate } from '@/ui/format/formatDate';
import { parseLocalDate } from '@/ui/format/localDate';
import { useLocale } from '@/ui/format/useLocale';
import { Text } from '@/ui/Text';
import { Page, Sample } from '../Page';

export default function DatesPage() {
  const locale = useLocale();
  // Empty means no date. The && in display then stops before parseLocalDate, so that parser gets
  // non-empty text only.
  const [release, setRelease] = useState('');
  return (
    <Page>
      <Sample title="What was played: no later than today">
        <When initial={{ date: '2025-03-07', precision: 'day' }} />
      </Sample>
      <Sample title="What is planned: next year too">
        <When initial={{ date: '2026-11-20', precision: 'month' }} allowFuture />
      </Sample>
      <Sample title="A date that may be missing" row>
        <DateInput
          value={release}
          onChange={setRelease}
          label="Release date"
          display={release && formatDate(parseLocalDate(release), locale)}
          placeholder="Not set"
        />
      </Sample>
    </Page>
  );
}

/**
 * Holds the state for one WhenField and prints the raw date and precision below it, so that a
 * change of either can be seen.
 */
function When({ initial, allowFuture }: { initial: PlayDate; allowFuture?: boolean }) {
  // The initial value is read on the first render; a later change of the prop has no effect.
  const [value, setValue] = useState(initial);
  const [hours, setHours] = useState('');
  return (
    <>
      <WhenField value={value} onChange={setValue} hours={hours} onHoursChange={setHours} allowFuture={allowFuture} />
      <Text size="xs" className="text-muted-foreground">
        {value.date}, {value.precision}
      </Text>
    </>
  );
}
