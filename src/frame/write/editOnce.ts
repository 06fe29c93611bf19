import { changedRecord, type Merges, type Sent } from './changes';
import type { Tries } from './makeOnce';

interface Edit<Fields> {
  /** What the form showed when it was opened. */
  opened: Fields;
  now: Partial<Fields>;
  /** The record as it is by now. */
  newest: Fields;
  merges?: Merges<Fields>;
}

/**
 * Saves what somebody has changed in a form, and leaves what others have written meanwhile. Tries whose answer got lost are
 * remembered, so that the next one tells this person's words from those of others.
 */
export async function editOnce<Fields extends object, Saved>(
  tries: Tries,
  { opened, now, newest, merges }: Edit<Fields>,
  save: (made: Fields) => Promise<Saved>,
): Promise<Saved> {
  const sent = await sentOf<Fields>(tries);
  const made = changedRecord(opened, now, newest, merges, sent);
  await tries.keep([...sent, { now, made }].map((input) => ({ input, sentAt: Date.now() })));
  const saved = await save(made);
  await tries.keep([]);
  return saved;
}

export const sentOf = async <Fields>(tries: Tries) =>
  (await tries.read()).map(({ input }) => input as Sent<Fields>);
