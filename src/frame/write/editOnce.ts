import { failureKind, NotSent } from '../api/apiError';
import type { Tries } from './makeOnce';
import { mergedRecord, type Merges, type Sent } from './mergedRecord';

export interface Edit<Fields> {
  /** What the form showed when it was opened. */
  opened: Fields;
  now: Partial<Fields>;
  /** The record as it is by now. */
  newest: Fields;
  merges?: Merges<Fields>;
  /** Says what is wrong with both together, as the form does with what is typed there. */
  check?: (merged: Fields) => string | undefined;
  /** Takes both into the form when they can't be saved: nobody can mend what they don't see. */
  show?: (form: MergedForm<Fields>) => void;
}

export interface MergedForm<Fields> {
  opened: Fields;
  values: Fields;
}

/**
 * Saves what somebody has changed in a form, and leaves what others have written meanwhile. Tries whose answer got lost are
 * remembered, so that the next one tells this person's words from those of others.
 */
export async function editOnce<Fields extends object, Saved>(
  tries: Tries,
  { opened, now, newest, merges, check, show }: Edit<Fields>,
  save: (merged: Fields) => Promise<Saved>,
): Promise<Saved> {
  const before = await tries.read();
  const merged = mergedRecord(opened, now, newest, merges, await sentOf(tries));
  const mistake = check?.(merged);
  try {
    if (mistake) throw new NotSent(mistake);
    await tries.keep([...before, { input: { now, merged }, sentAt: Date.now() }]);
    const saved = await save(merged);
    await tries.keep([]);
    return saved;
  } catch (error) {
    if (failureKind(error) === 'refused') {
      await tries.keep(before);
      show?.({ opened: newest, values: merged });
    }
    throw error;
  }
}

export const sentOf = async <Fields>(tries: Tries) => (await tries.read()).map(({ input }) => input as Sent<Fields>);
