import type { ModLicense } from '@/contract/license';
import i18n from '@/i18n/i18n';
import { ccBadgeParts, licensePermissions, licenseSummary, licenseTitle } from './licenseTexts';

const t = i18n.getFixedT('en', 'scenario');
const license = (given: Partial<ModLicense>): ModLicense => ({
  key: null,
  version: null,
  terms: null,
  sourceUrl: null,
  evidenceUrl: null,
  streaming: null,
  ...given,
});

const UNSTATED = '? Streaming: not stated by the author';
const SHARE = '+ Share and redistribute the files';
const CREDIT = '+ Credit: A、B';

test.each<[Partial<ModLicense>, string, string, string | null, string[]]>([
  [{}, '', 'Not recorded', null, [UNSTATED]],
  [{ key: 'custom', streaming: 'forbidden' }, '', 'Custom terms', null, ['- No streaming or recording']],
  [
    { key: 'arr', streaming: 'allowed' },
    '',
    'All rights reserved',
    'Download and play on Orvanel only; ask the author before sharing or adapting',
    ['- Ask the author before sharing or adapting', '+ Streaming and recording allowed'],
  ],
  [
    { key: 'cc0' },
    '0',
    'CC0 1.0',
    'No rights reserved; free to use',
    ['+ Free to share, adapt and use commercially', UNSTATED],
  ],
  [
    { key: 'cc-by-nc-sa' },
    'BY NC SA',
    'CC BY-NC-SA 4.0',
    'Attribution · NonCommercial · ShareAlike',
    [
      SHARE,
      '+ Adapt it, under the same license',
      '- No commercial use (including paid sessions)',
      UNSTATED,
      CREDIT,
    ],
  ],
  [
    { key: 'cc-by-nd', version: '3.0' },
    'BY ND',
    'CC BY-ND 3.0',
    'Attribution · NoDerivatives',
    [SHARE, '- No adaptations', '+ Commercial use allowed', UNSTATED, CREDIT],
  ],
])('%o', (given, badge, title, summary, permissions) => {
  const subject = license(given);
  const signs = { yes: '+', no: '-', unset: '?' };
  expect(ccBadgeParts(subject).join(' ')).toBe(badge);
  expect(licenseTitle(subject, t)).toBe(title);
  expect(licenseSummary(subject, t)).toBe(summary);
  expect(licensePermissions(subject, 'A、B', t).map(({ tone, text }) => `${signs[tone]} ${text}`)).toEqual(permissions);
});
