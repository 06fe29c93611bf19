import { useTranslation } from 'react-i18next';
import type { PlayStatus } from '@/contract/play';
import { type PillTone, PlayPill } from './PlayPill';

const TONES: Record<PlayStatus, PillTone> = {
  planned: 'info',
  ongoing: 'primary',
  finished: 'good',
  abandoned: 'neutral',
};

export function StatusBadge({ status }: { status: PlayStatus }) {
  const { t } = useTranslation('people');
  return <PlayPill label={t(`play.status_${status}`)} tone={TONES[status]} />;
}
