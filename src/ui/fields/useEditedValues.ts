import { useState } from 'react';
import type { MergedForm } from '@/frame/write/editOnce';

/**
 * The values of a form about something that others may change too: as they are by now, until somebody begins to change
 * them. From then on the form keeps what it was opened with, to tell later what this person has done.
 */
export function useEditedValues<Values extends object>(latest: Values) {
  const [edited, setEdited] = useState<{ opened: Values; values: Values }>();
  const { opened, values } = edited ?? { opened: latest, values: latest };
  /** What comes late, such as an upload, is told by a function what the form holds by then. */
  const change = (part: Partial<Values> | ((current: Values) => Partial<Values>)) =>
    setEdited((current = { opened: latest, values: latest }) => ({
      opened: current.opened,
      values: { ...current.values, ...(typeof part === 'function' ? part(current.values) : part) },
    }));
  /** With what others have written, which can't be saved together with this. */
  const showMerged = (merged: MergedForm<Partial<Values>>) =>
    setEdited({ opened: { ...opened, ...merged.opened }, values: { ...values, ...merged.values } });
  return { opened, values, change, showMerged };
}
