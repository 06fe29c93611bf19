import type { Rate, RateView } from '@/contract/rate';
import { readDraft, readRaw, removeRaw, writeRaw, writeRawSoon } from '@/platform/draftFiles';
import { fromWebMarkdown } from '@/richtext/toWebMarkdown';
import type { RateFormValues } from './RateFormValues';

interface RateDraft {
  values: Partial<RateFormValues>;
  savedAt: number;
}

/** A review that exists keeps its draft apart from the one that was begun before it. */
export const rateDraftKey = (rate: Pick<Rate, '_id'> | null, modId: string) =>
  rate ? `rate_edit_${rate._id}` : `rate_new_${modId}`;

export async function readRateDraft(key: string): Promise<Partial<RateFormValues> | null> {
  return (await readDraft<RateDraft>(key))?.values ?? null;
}

/** Lays values over the draft at once: whoever opens the editor next starts from them. */
export async function mergeRateDraft(key: string, values: Partial<RateFormValues>) {
  await writeRaw(key, draftText({ ...(await readRateDraft(key)), ...values }));
}

/**
 * What was published needs no draft any more. A text that didn't go out with it waits in the editor for the next time:
 * the quick form sends none, and on a poor line people go on writing while theirs is under way.
 */
export async function keepUnsentText(key: string, published: Rate, sent = fromWebMarkdown(published.remark)) {
  const remark = (await readRateDraft(key))?.remark;
  await removeRaw(key);
  if (!remark || remark === sent) return;
  await writeRaw(rateDraftKey(published, published.mod._id), draftText({ remark }));
}

export const saveRateDraft = (key: string, values: RateFormValues) => writeRawSoon(key, () => draftText(values));

export function clearRateDraft(key: string) {
  removeRaw(key).catch(() => undefined);
}

const draftText = (values: Partial<RateFormValues>) =>
  JSON.stringify({ values, savedAt: Date.now() } satisfies RateDraft);

const LAST_VIEW = 'rate_last_view';

/** People mostly review from the seat they had the last time. */
export async function readLastRateView(): Promise<RateView | null> {
  const view = Number(await readRaw(LAST_VIEW));
  return view === 0 || view === 1 || view === 2 ? view : null;
}

export function writeLastRateView(view: RateView) {
  writeRaw(LAST_VIEW, String(view)).catch(() => undefined);
}
