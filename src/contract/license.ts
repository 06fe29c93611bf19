import { z } from 'zod';
import { CC_LICENSE_VERSIONS, isCcByLicense, MOD_LICENSE_KEYS } from './licenseRules';
import { SCENARIO_LIMITS } from './limitRules';
import { webUrlSchema } from './webUrlSchema';

export {
  canHostModFiles,
  ccChoiceOf,
  ccDeedUrl,
  ccLicenseFor,
  ccLicenseLabel,
  isCcLicense,
  type CcChoice,
  type CcLicenseVersion,
  type ModLicenseKey,
} from './licenseRules';

export const modLicenseKey = z.enum(MOD_LICENSE_KEYS);

export const ccLicenseVersion = z.enum(CC_LICENSE_VERSIONS);

export const streamingPermission = z.enum(['allowed', 'forbidden']);
export type StreamingPermission = z.infer<typeof streamingPermission>;

/** A null key is a licence that nobody has recorded; null `streaming`, that the author has not said. */
export const modLicenseSchema = z.object({
  key: modLicenseKey.nullable(),
  version: ccLicenseVersion.nullable(),
  terms: z.string().nullable(),
  sourceUrl: z.string().nullable(),
  evidenceUrl: z.string().nullable(),
  streaming: streamingPermission.nullable(),
});
export type ModLicense = z.infer<typeof modLicenseSchema>;

const statementUrl = webUrlSchema.max(SCENARIO_LIMITS.licenseUrl).nullable().default(null);

export const modLicenseInput = z
  .object({
    key: modLicenseKey.nullable(),
    version: ccLicenseVersion.nullable().default(null),
    terms: z.string().trim().max(SCENARIO_LIMITS.licenseTerms).nullable().default(null),
    sourceUrl: statementUrl,
    evidenceUrl: statementUrl,
    streaming: streamingPermission.nullable().default(null),
  })
  .refine(({ key, version }) => isCcByLicense(key) === (version !== null), {
    path: ['version'],
    error: 'Version is set exactly for CC BY licenses',
  })
  .refine(({ key, terms }) => key !== 'custom' || !!terms, {
    path: ['terms'],
    error: 'Custom license needs terms',
  });
export type ModLicenseInput = z.input<typeof modLicenseInput>;
