import type { ParseKeys } from 'i18next';
import type { RateTypeValue, RateViewValue } from '@/contract/rate';

/** A bookmark keeps a scenario to play; only a review has a score. */
export const RATE_TYPES = { Rate: 0, Mark: 1 } as const;

/** From which seat the reviewer played: player, game master, spectator. */
export const RATE_VIEWS = { PL: 0, KP: 1, OB: 2 } as const;

export const RATE_TYPE_LABEL_KEYS: Record<RateTypeValue, ParseKeys> = {
  [RATE_TYPES.Rate]: 'rate.types.Rate',
  [RATE_TYPES.Mark]: 'rate.types.Mark',
};

export const RATE_VIEW_LABEL_KEYS: Record<RateViewValue, ParseKeys> = {
  [RATE_VIEWS.PL]: 'rate.views.PL',
  [RATE_VIEWS.KP]: 'rate.views.KP',
  [RATE_VIEWS.OB]: 'rate.views.OB',
};
