import type { ParseKeys } from 'i18next';
import { isCcLicense, type ModLicenseKey } from '@/contract/licenseRules';
import type { AuthorRow, ScenarioFormValues } from './ScenarioFormValues';

/** One entry of a list, by its place. */
export type ScenarioFieldRow = `${'relatedLinks' | 'handouts' | 'authors'}.${number}`;

/** Where a message can stand. */
export type ScenarioField =
  | 'originTitle'
  | 'gameSystemId'
  | 'maxPlayer'
  | 'coverUrl'
  | 'releaseDate'
  | 'authors'
  | ScenarioFieldRow
  | 'license.terms'
  | 'license.sourceUrl'
  | 'license.evidenceUrl'
  | 'licenseConfirmed';

export type ScenarioMessage = ParseKeys<'scenario'>;

/** At most one message a field; none at all when the values can be saved. */
export type ScenarioFormErrors = Partial<Record<ScenarioField, ScenarioMessage>>;

export interface ValidationContext {
  /** An entry about somebody else's work. */
  isForeign: boolean;
  /** What the scenario had when the form was opened. */
  initialLicenseKey: ModLicenseKey | null;
}

type Rule = [ScenarioField, isBroken: boolean, ScenarioMessage];

const REQUIRED = 'edit.form.validation_required';
const BAD_URL = 'edit.form.validation_invalid_url';

export function validateScenario(values: ScenarioFormValues, context: ValidationContext): ScenarioFormErrors {
  const { isForeign, initialLicenseKey } = context;
  const { minPlayer, maxPlayer, coverUrl, relatedLinks, releaseDate, handouts, authors, modFiles, license } = values;
  const isNewCcLicense = isCcLicense(license.key) && license.key !== initialLicenseKey;

  // The first rule of a field that is broken has its say.
  const rules: Rule[] = [
    ['originTitle', isBlank(values.originTitle), REQUIRED],
    ['gameSystemId', !values.gameSystemId, REQUIRED],
    [
      'maxPlayer',
      minPlayer !== null && maxPlayer !== null && maxPlayer < minPlayer,
      'edit.form.validation_max_player_gte_min',
    ],
    ['coverUrl', !!coverUrl && !isWebUrl(coverUrl), BAD_URL],
    ...relatedLinks.flatMap(({ name, url }, index): Rule[] => [
      [`relatedLinks.${index}`, isBlank(name), REQUIRED],
      [`relatedLinks.${index}`, !isWebUrl(url), BAD_URL],
    ]),
    ['releaseDate', !!releaseDate && !isDate(releaseDate), 'edit.form.validation_date'],
    ...handouts.map(({ name }, index): Rule => [
      `handouts.${index}`,
      isBlank(name),
      'edit.handout.handout_name_required',
    ]),
    ['authors', isForeign && authors.length === 0, 'edit.form.authors_required'],
    ...authors.map((author, index): Rule => [`authors.${index}`, isIncomplete(author), REQUIRED]),
    ['license.terms', license.key === 'custom' && isBlank(license.terms), REQUIRED],
    ['license.sourceUrl', !!license.sourceUrl && !isWebUrl(license.sourceUrl), BAD_URL],
    ['license.sourceUrl', isForeign && license.key !== null && !license.sourceUrl, REQUIRED],
    [
      'license.evidenceUrl',
      isForeign && modFiles.length > 0 && isCcLicense(license.key) && !license.evidenceUrl,
      'edit.license.evidence_required',
    ],
    [
      'licenseConfirmed',
      !isForeign && isNewCcLicense && !values.licenseConfirmed,
      'edit.license.confirm_required',
    ],
  ];
  const errors: ScenarioFormErrors = {};
  for (const [field, isBroken, message] of rules) if (isBroken) errors[field] ??= message;
  return errors;
}

const isBlank = (text: string | null) => !text?.trim();

const isIncomplete = ({ userId, nickName, role }: AuthorRow) => (!userId && isBlank(nickName)) || isBlank(role);

function isWebUrl(text: string) {
  try {
    return /^https?:$/.test(new URL(text).protocol);
  } catch {
    return false;
  }
}

const isDate = (text: string) => /^\d{4}-\d{2}-\d{2}$/.test(text) && !Number.isNaN(Date.parse(text));
