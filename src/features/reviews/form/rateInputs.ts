import type { CreateRateInput, Rate, UpdateRateInput } from '@/contract/rate';
import { changesOf } from '@/frame/write/changes';
import { toWebMarkdown } from '@/richtext/toWebMarkdown';
import { RATE_TYPES } from '../rateVocabulary';
import { openedValues, withoutPlayIfObserver } from './rateFormDefaults';
import type { RateFormValues } from './RateFormValues';

export const newRateInput = (modId: string, values: RateFormValues): CreateRateInput => ({
  modId,
  type: RATE_TYPES.Rate,
  ...withoutPlayIfObserver(values),
  syncStatus: isShared(values),
  remark: toWebMarkdown(values.remark),
  remarkType: 'markdown',
});

/** Only what is to become different; null when nothing is. */
export function changedRateInput(rate: Rate, values: RateFormValues): UpdateRateInput | null {
  const { remark, ...changes } = changesOf(openedValues(rate, rate.view), withoutPlayIfObserver(values));
  const isNew = rate.type === RATE_TYPES.Mark;
  // The old editor's documents can't be changed here.
  const hasText = remark !== undefined && rate.remarkType === 'markdown';
  if (!isNew && !hasText && Object.keys(changes).length === 0) return null;
  return {
    id: rate._id,
    // A bookmark that gets a review is one from then on.
    type: RATE_TYPES.Rate,
    ...changes,
    ...(hasText && { remark: toWebMarkdown(remark), remarkType: 'markdown' }),
    syncStatus: isShared(values),
  };
}

/** The switch is hidden for private reviews but keeps its place; they must not end up on the timeline. */
const isShared = ({ syncStatus, accessLevel }: RateFormValues) => syncStatus && accessLevel !== 'private';
