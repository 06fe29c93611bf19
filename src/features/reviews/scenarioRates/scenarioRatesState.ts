import { createStoredState } from '@/platform/createStoredState';
import { chosen, RATE_ORDERS, rateListing, REMARK_RANGES, SCORE_RANGES } from '../rateListing';
import { RATE_VIEWS } from '../rateVocabulary';

// The keys are stored on devices, and "Rate.<key>" is the label of each.

export const SCENARIO_RATE_SORTS = [
  { key: 'recommend_rate', sort: RATE_ORDERS.recommended },
  { key: 'happiest_rate', sort: RATE_ORDERS.funniest },
  { key: 'longest_rate', sort: RATE_ORDERS.longest },
  { key: 'latest_rate', sort: RATE_ORDERS.newest },
  { key: 'oldest_rate', sort: RATE_ORDERS.oldest },
] as const;

export const SCENARIO_RATE_LENGTHS = [
  { key: 'remark_length_all', range: REMARK_RANGES.written },
  { key: 'remark_length_short', range: REMARK_RANGES.short },
  { key: 'remark_length_long', range: REMARK_RANGES.long },
] as const;

export const SCENARIO_RATE_ATTITUDES = [
  { key: 'positive_comments', range: SCORE_RANGES.positive },
  { key: 'neutral_comments', range: SCORE_RANGES.neutral },
  { key: 'negative_comments', range: SCORE_RANGES.negative },
] as const;

export const SCENARIO_RATE_VIEWS = [
  { key: 'view_pl', view: RATE_VIEWS.PL },
  { key: 'view_kp', view: RATE_VIEWS.KP },
  { key: 'view_ob', view: RATE_VIEWS.OB },
] as const;

/** How people read the reviews of scenarios. Null filters nothing. */
export interface ScenarioRatesState {
  sort: (typeof SCENARIO_RATE_SORTS)[number]['key'];
  remarkLength: (typeof SCENARIO_RATE_LENGTHS)[number]['key'] | null;
  attitude: (typeof SCENARIO_RATE_ATTITUDES)[number]['key'] | null;
  view: (typeof SCENARIO_RATE_VIEWS)[number]['key'] | null;
}

export const DEFAULT_SCENARIO_RATES: ScenarioRatesState = {
  sort: 'recommend_rate',
  remarkLength: 'remark_length_all',
  attitude: null,
  view: null,
};

/** One choice for all scenarios. */
export const useScenarioRatesState = createStoredState('rateListQuery_v2', DEFAULT_SCENARIO_RATES);

export const scenarioRatesQuery = ({ sort, remarkLength, attitude, view }: ScenarioRatesState) =>
  rateListing({
    sort: chosen(SCENARIO_RATE_SORTS, sort)?.sort,
    remarkLength: chosen(SCENARIO_RATE_LENGTHS, remarkLength)?.range,
    rate: chosen(SCENARIO_RATE_ATTITUDES, attitude)?.range,
    view: chosen(SCENARIO_RATE_VIEWS, view)?.view,
  });

export function activeFilterCount(state: ScenarioRatesState) {
  const filters = ['remarkLength', 'attitude', 'view'] as const;
  return filters.filter((filter) => state[filter] !== DEFAULT_SCENARIO_RATES[filter]).length;
}
