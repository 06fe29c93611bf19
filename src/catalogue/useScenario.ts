import { apiHooks } from '@/frame/api/apiHooks';

/**
 * The record of a scenario. Every page that shows it shares the one cached answer. Without an id nothing is asked for;
 * an empty one comes from a broken link, and the service says so.
 */
export function useScenario(id: string | undefined, isEnabled = true) {
  return apiHooks.v2.module.detail.useQuery({ id: id ?? '' }, { enabled: isEnabled && id !== undefined });
}
