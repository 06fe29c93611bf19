import type { ModLicense } from '@/contract/license';
import { useFormValue } from '../state/useScenarioFormState';

/** The licence, and the way to change some of its fields. Those whose controls aren't shown keep what they hold. */
export function useLicense() {
  const [license, change] = useFormValue('license');
  const setLicense = (changes: Partial<ModLicense>) => change((current) => ({ ...current, ...changes }));
  return { license, setLicense };
}
