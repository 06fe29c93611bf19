import { apiHooks } from './apiHooks';

/** The record of a scenario. Every page that shows it shares the one cached answer. */
export function useScenario(id = '', isEnabled = true) {
  return apiHooks.v2.module.detail.useQuery({ id }, { enabled: isEnabled && !!id });
}
