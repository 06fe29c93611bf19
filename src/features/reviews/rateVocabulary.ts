import type { ParseKeys } from 'i18next';
import type { RateType as RateTypeValue, RateView as RateViewValue } from '@/contract/rate';

/** A bookmark keeps a scenario to play; only a review has a score. */
export const RateType = { Rate: 0, Mark: 1 } as const;

/** From which seat the reviewer played: player, game master, spectator. */
export const RateView = { PL: 0, KP: 1, OB: 2 } as const;

export const RATE_TYPE_LABEL_KEYS: Record<RateTypeValue, ParseKeys> = {
  [RateType.Rate]: 'rate.types.Rate',
  [RateType.Mark]: 'rate.types.Mark',
};

export const RATE_VIEW_LABEL_KEYS: Record<RateViewValue, ParseKeys> = {
  [RateView.PL]: 'rate.views.PL',
  [RateView.KP]: 'rate.views.KP',
  [RateView.OB]: 'rate.views.OB',
};
