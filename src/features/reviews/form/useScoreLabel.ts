import { useTranslation } from 'react-i18next';

/** The word for a score: one for each star that has begun. */
export function useScoreLabel() {
  const { t } = useTranslation('scenario');
  return (score: number) => t(score > 0 ? `Rate.score_label_${Math.ceil(score / 2)}` : 'Rate.score_hint');
}
