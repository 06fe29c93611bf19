import type { TFunction } from 'i18next';
import type { ModLicense } from '@/contract/license';
import { ccChoiceOf, ccLicenseLabel, isCcLicense } from '@/contract/licenseRules';
import type { ModDetail } from '@/contract/mod';

type Translate = TFunction<'scenario'>;

export interface LicensePermission {
  /** "unset" is what the author has not said. */
  tone: 'yes' | 'no' | 'unset';
  text: string;
}

/** What stands behind "CC" on the badge: BY, NC, SA for "cc-by-nc-sa". */
export function ccBadgeParts({ key }: ModLicense): string[] {
  if (key === 'cc0') return ['0'];
  return key && isCcLicense(key) ? key.slice(3).toUpperCase().split('-') : [];
}

export function licenseTitle(license: ModLicense, t: Translate): string {
  const { key } = license;
  if (!key || key === 'arr' || key === 'custom') return t(`License.key.${key ?? 'unknown'}`);
  return ccLicenseLabel(license) ?? key;
}

export function licenseSummary(license: ModLicense, t: Translate): string | null {
  const { key } = license;
  if (!key || key === 'custom') return null;
  if (key === 'arr' || key === 'cc0') return t(`License.summary.${key}`);
  return ccBadgeParts(license)
    .map((part) => t(`License.part.${part}`, { defaultValue: part }))
    .join(' · ');
}

/** What one may and may not do with the files, the most asked first. */
export function licensePermissions(license: ModLicense, names: string, t: Translate): LicensePermission[] {
  const { key } = license;
  const streaming = streamingPermission(license, t);

  if (key === 'arr') return [no(t('License.perm.no_share')), streaming];
  if (key === 'cc0') return [yes(t('License.perm.anything')), streaming];
  if (!key || !isCcLicense(key)) return [streaming];

  const { adapt, commercial } = ccChoiceOf(key);
  return [
    yes(t('License.perm.share')),
    (adapt === 'no' ? no : yes)(t(`License.perm.adapt_${adapt}`)),
    commercial ? yes(t('License.perm.commercial')) : no(t('License.perm.no_commercial')),
    streaming,
    yes(t('License.perm.attribution', { names })),
  ];
}

const yes = (text: string): LicensePermission => ({ tone: 'yes', text });
const no = (text: string): LicensePermission => ({ tone: 'no', text });

function streamingPermission({ streaming }: ModLicense, t: Translate): LicensePermission {
  if (streaming === null) return { tone: 'unset', text: t('License.streaming_is_unstated') };
  return (streaming === 'allowed' ? yes : no)(t(`License.streaming_is_${streaming}`));
}

/** Whom to credit, as every text about a licence names them. */
export const authorNames = ({ authors }: Pick<ModDetail, 'authors'>) =>
  authors.map((author) => author.nickName).join('、');
