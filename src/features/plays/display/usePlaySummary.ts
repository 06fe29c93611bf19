import { useTranslation } from 'react-i18next';
import type { PlayCard } from '@/contract/play';
import { ROLE_LABEL, seatLabel, seatName } from './playVocabulary';
import { usePlayDateFormat } from './usePlayDateFormat';

export type PlayMember = PlayCard['members'][number];

/** Everybody but the person whom the list is about. */
export function othersAt({ seat, members }: Pick<PlayCard, 'seat' | 'members'>): PlayMember[] {
  return seat ? members.filter((member) => identityOf(member) !== identityOf(seat)) : members;
}

const identityOf = ({ user, displayName }: Pick<PlayMember, 'user' | 'displayName'>) => user?._id ?? displayName;

/** Writes what stands under the title of a play in a list: who they were there, and when it was. */
export function usePlaySummary() {
  const { t } = useTranslation('people');
  const formatDate = usePlayDateFormat();
  return (play: PlayCard) => {
    const { seat, systemName, lastPlayedAt, lastDatePrecision, sessionCount } = play;
    const keeper = seat?.role === 'kp' ? undefined : othersAt(play).find(({ role }) => role === 'kp');
    const who = [
      seat && seatLabel(seat),
      systemName,
      seat?.character?.name,
      keeper && `${ROLE_LABEL.kp} ${seatName(keeper)}`,
    ];
    const when = [
      lastPlayedAt && formatDate(lastPlayedAt, lastDatePrecision ?? 'day', { short: true }),
      t('play.session_count', { count: sessionCount }),
    ];
    return [who, when].map((facts) => facts.filter(Boolean).join(' · ')).filter(Boolean);
  };
}
