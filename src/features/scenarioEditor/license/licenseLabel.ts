/*
 * Names a licence for people to read, in the picker and under the two questions.
 */
import type { TFunction } from 'i18next';
import { ccLicenseLabel, type CcLicenseVersion, type ModLicenseKey } from '@/contract/licenseRules';

interface NamedLicense {
  key: ModLicenseKey | null;
  version: CcLicenseVersion | null;
}

/** "CC BY-NC 4.0", or in words. */
export function licenseLabel({ key, version }: NamedLicense, t: TFunction<'scenario'>) {
  // These two are named by the translations; whatever `ccLicenseLabel` has no name for reads as
  // unknown.
  if (key === 'arr' || key === 'custom') return t(`edit.license.key_${key}`);
  return ccLicenseLabel({ key, version }) ?? t('edit.license.key_unknown');
}
