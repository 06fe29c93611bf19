import { useTranslation } from 'react-i18next';

const LABELS = [
  'Rate.score_hint',
  'Rate.score_label_1',
  'Rate.score_label_2',
  'Rate.score_label_3',
  'Rate.score_label_4',
  'Rate.score_label_5',
] as const;

/** The word for a score: one for each star that has begun. */
export function useScoreLabel() {
  const { t } = useTranslation('scenario');
  return (score: number) => t(LABELS[Math.ceil(score / 2)] ?? LABELS[0]);
}
