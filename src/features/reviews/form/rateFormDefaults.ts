import type { Rate, RateViewValue } from '@/contract/rate';
import { RATE_TAG_MAX } from '@/contract/rateTagRules';
import { mergedList } from '@/frame/write/mergedList';
import { mergedRecord, type Merges, type Sent } from '@/frame/write/mergedRecord';
import { mergedText } from '@/frame/write/mergedText';
import { fromWebMarkdown, toWebMarkdown } from '@/richtext/toWebMarkdown';
import { RATE_TYPES, RATE_VIEWS } from '../rateVocabulary';
import type { RateEdit, RateFormValues } from './RateFormValues';

interface Sources {
  /** From a link, or from the stars that were pressed. */
  score?: number;
  lastView: RateViewValue | null;
  draft?: RateEdit | null;
  /** What has been sent of the draft and not been answered. */
  sent?: Sent<RateFormValues>[];
}

/** What a form starts with: the score that was asked for before the draft, the draft before the review. */
export function rateFormDefaults(rate: Rate | null, { score, lastView, draft, sent }: Sources): RateEdit {
  const opened = openedValues(rate, lastView);
  // A new review has all that the draft holds, also after another one was deleted elsewhere.
  const values = draft ? mergedRecord(rate ? draft.opened : opened, draft.values, opened, MERGES, sent) : opened;
  return { opened, values: { ...values, ...(score !== undefined && { rate: score }) } };
}

/** What was written here, where the review has been changed elsewhere as well. */
export const MERGES: Merges<RateFormValues> = {
  tags(opened, now, newest) {
    const all = mergedList(opened, now, newest);
    // Of too many, those that this person sees.
    return all.length > RATE_TAG_MAX ? now : all;
  },
  remark: (opened, now, newest) => mergedText(opened, asStored(now), newest),
};

/** A typed text as the service gives it back. */
export const asStored = (text: string) => fromWebMarkdown(toWebMarkdown(text));

const EMPTY = {
  rate: 0,
  remark: '',
  accessLevel: 'public',
  syncStatus: true,
  tags: [],
  playDuration: null,
  playMode: null,
  difficulty: null,
} satisfies Omit<RateFormValues, 'view'>;

/** A review as its form shows it. */
export function openedValues(rate: Rate | null, lastView: RateViewValue | null = null): RateFormValues {
  const view = lastView ?? RATE_VIEWS.PL;
  if (!rate) return { ...EMPTY, view };
  return {
    rate: rate.rate,
    // The old editor's documents can't be changed here.
    remark: rate.remarkType === 'markdown' ? fromWebMarkdown(rate.remark) : '',
    // Who bookmarked a scenario hadn't played it yet.
    view: rate.type === RATE_TYPES.Mark ? view : rate.view,
    accessLevel: rate.accessLevel,
    syncStatus: true,
    tags: rate.tags,
    playDuration: rate.playDuration,
    playMode: rate.playMode,
    difficulty: rate.difficulty,
  };
}

/** Who only watched has nothing to say about how it was played. */
export function withoutPlayIfObserver<Values extends Omit<RateFormValues, 'remark'>>(values: Values): Values {
  if (values.view !== RATE_VIEWS.OB) return values;
  return { ...values, playDuration: null, playMode: null, difficulty: null };
}
