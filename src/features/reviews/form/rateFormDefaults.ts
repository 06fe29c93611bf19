import type { Rate, RateView as RateViewValue } from '@/contract/rate';
import { fromWebMarkdown } from '@/richtext/toWebMarkdown';
import { RateType, RateView } from '../rateVocabulary';
import type { RateFormValues } from './RateFormValues';

interface Sources {
  /** From a link, or from the stars that were pressed. */
  score?: number;
  lastView: RateViewValue | null;
  draft: Partial<RateFormValues> | null;
}

/** What a form starts with: the score that was asked for before the draft, the draft before the review. */
export function rateFormDefaults(rate: Rate | null, { score, lastView, draft }: Sources): RateFormValues {
  const view = lastView ?? RateView.PL;
  return {
    ...(rate ? valuesOf(rate, view) : { ...EMPTY, view }),
    ...draft,
    ...(score !== undefined && { rate: score }),
  };
}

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

const valuesOf = (rate: Rate, view: RateViewValue): RateFormValues => ({
  rate: rate.rate,
  // The old editor's documents can't be changed here.
  remark: rate.remarkType === 'markdown' ? fromWebMarkdown(rate.remark) : '',
  // Who bookmarked a scenario hadn't played it yet.
  view: rate.type === RateType.Mark ? view : rate.view,
  accessLevel: rate.accessLevel,
  syncStatus: true,
  tags: rate.tags,
  playDuration: rate.playDuration,
  playMode: rate.playMode,
  difficulty: rate.difficulty,
});

/** Who only watched has nothing to say about how it was played. */
export function withoutPlayIfObserver<Values extends Omit<RateFormValues, 'remark'>>(values: Values): Values {
  if (values.view !== RateView.OB) return values;
  return { ...values, playDuration: null, playMode: null, difficulty: null };
}
