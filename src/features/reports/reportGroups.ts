import type { ParseKeys } from 'i18next';
import type { ReportClassification } from '@/contract/report';

type LabelKey = ParseKeys<'forum'>;

interface ReportGroup {
  labelKey: LabelKey;
  options: readonly { type: ReportClassification; labelKey: LabelKey }[];
}

/** What a report can be about, in the order of the form. */
export const REPORT_GROUPS: readonly ReportGroup[] = [
  {
    labelKey: 'report_category_community',
    options: [
      { type: 'flamebait', labelKey: 'report_flamebait' },
      { type: 'spam', labelKey: 'report_spam' },
      { type: 'ratingabuse', labelKey: 'report_rating_abuse' },
      { type: 'offtopic', labelKey: 'report_offtopic' },
    ],
  },
  {
    labelKey: 'report_category_cyberbullying',
    options: [
      { type: 'discrimination', labelKey: 'report_discrimination' },
      { type: 'verbalabuse', labelKey: 'report_verbal_abuse' },
      { type: 'privacy', labelKey: 'report_privacy' },
      { type: 'incitement', labelKey: 'report_incitement' },
      { type: 'othercyberbullying', labelKey: 'report_other_cyberbullying' },
      { type: 'doxxing', labelKey: 'report_doxxing' },
      { type: 'cyberbullyvictim', labelKey: 'report_cyberbully_victim' },
    ],
  },
  {
    labelKey: 'report_category_violation',
    options: [
      { type: 'political', labelKey: 'report_political' },
      { type: 'pornographic', labelKey: 'report_pornographic' },
      { type: 'misinformation', labelKey: 'report_misinformation' },
      { type: 'illegal', labelKey: 'report_illegal' },
    ],
  },
];

const LABEL_KEYS = new Map<string, LabelKey>([
  ...REPORT_GROUPS.flatMap(({ options }) => options).map(({ type, labelKey }) => [type, labelKey] as const),
  // Has a button of its own on reviews in place of this form.
  ['spoiler', 'report_spoiler'],
]);

/** The name of a report's reason. The service knows a few that nobody can choose here and that have none. */
export const reportClassificationLabelKey = (classification: string) => LABEL_KEYS.get(classification) ?? null;
