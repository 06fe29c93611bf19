export const MOD_LICENSE_KEYS = [
  'arr',
  'cc0',
  'cc-by',
  'cc-by-sa',
  'cc-by-nc',
  'cc-by-nc-sa',
  'cc-by-nd',
  'cc-by-nc-nd',
  'custom',
] as const;
export type ModLicenseKey = (typeof MOD_LICENSE_KEYS)[number];

export const CC_LICENSE_VERSIONS = ['4.0', '3.0'] as const;
export type CcLicenseVersion = (typeof CC_LICENSE_VERSIONS)[number];

/** The two questions that lead to a Creative Commons licence. */
export type CcChoice = { commercial: boolean; adapt: 'yes' | 'share-alike' | 'no' };

type LicenseName = { key: string | null; version?: string | null };
type LicenseProof = { key: string | null; sourceUrl?: string | null; evidenceUrl?: string | null };

const CC_ORIGIN = process.env.EXPO_PUBLIC_CC_ORIGIN || 'https://creativecommons.org';

export function isCcLicense(key: string | null | undefined): boolean {
  return key === 'cc0' || isCcByLicense(key);
}

/** The licences that need a version; CC0 has only one. */
export function isCcByLicense(key: string | null | undefined): key is `cc-${string}` {
  return key?.startsWith('cc-') ?? false;
}

export function ccLicenseFor({ commercial, adapt }: CcChoice): ModLicenseKey {
  const adaptation = { yes: '', 'share-alike': '-sa', no: '-nd' }[adapt];
  const key = MOD_LICENSE_KEYS.find((known) => known === `cc-by${commercial ? '' : '-nc'}${adaptation}`);
  if (!key) throw new RangeError(`No licence for the choice "${adapt}"`);
  return key;
}

export function ccChoiceOf(key: string): CcChoice {
  const adapt = key.endsWith('-sa') ? 'share-alike' : key.endsWith('-nd') ? 'no' : 'yes';
  return { adapt, commercial: !key.includes('-nc') };
}

/** Null when the licence has no name of its own beyond the catalogue text of its key. */
export function ccLicenseLabel({ key, version }: LicenseName): string | null {
  if (key === 'cc0') return 'CC0 1.0';
  if (!isCcByLicense(key)) return null;
  return `CC ${key.slice(3).toUpperCase()} ${version ?? '4.0'}`;
}

export function ccDeedUrl({ key, version }: LicenseName): string | null {
  if (key === 'cc0') return `${CC_ORIGIN}/publicdomain/zero/1.0/`;
  if (!isCcByLicense(key)) return null;
  return `${CC_ORIGIN}/licenses/${key.slice(3)}/${version ?? '4.0'}/`;
}

/** Somebody else's work may be hosted only when a free licence is stated and the statement is proven. */
export function canHostModFiles(isForeign: boolean, license: LicenseProof): boolean {
  return !isForeign || (isCcLicense(license.key) && !!license.sourceUrl && !!license.evidenceUrl);
}
