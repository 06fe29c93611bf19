import type { CreateRateInput, Rate, UpdateRateInput } from '@/contract/rate';
import { toWebMarkdown } from '@/richtext/toWebMarkdown';
import { RateType } from '../rateVocabulary';
import { withoutPlayIfObserver } from './rateFormDefaults';
import type { RateFormValues } from './RateFormValues';

/** The quick form has no text: a review keeps what it has. */
export type SubmittedValues = Omit<RateFormValues, 'remark'> & { remark?: string };

export function createRateInput(modId: string, { remark = '', ...values }: SubmittedValues): CreateRateInput {
  return { modId, ...sentFields(values), remark: toWebMarkdown(remark), remarkType: 'markdown' };
}

export function updateRateInput(rate: Rate, { remark, ...values }: SubmittedValues): UpdateRateInput {
  const input = { id: rate._id, ...sentFields(values) };
  // The old editor's documents can't be changed here.
  if (remark === undefined || rate.remarkType === 'richtext') return input;
  return { ...input, remark: toWebMarkdown(remark, rate.remark), remarkType: 'markdown' };
}

function sentFields(values: Omit<RateFormValues, 'remark'>) {
  const { rate, view, accessLevel, syncStatus, tags, playDuration, playMode, difficulty } =
    withoutPlayIfObserver(values);
  return {
    rate,
    // A bookmark that gets a review is one from then on.
    type: RateType.Rate,
    view,
    accessLevel,
    // The switch is hidden for private reviews but keeps its place; they must not end up on the timeline.
    syncStatus: syncStatus && accessLevel !== 'private',
    tags,
    playDuration,
    playMode,
    difficulty,
  };
}
