import Plus from 'lucide-react-native/icons/plus';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PlayDetail, PlaySeat } from '@/contract/play';
import { SectionCard } from '@/ui/SectionCard';
import { SmallButton } from '@/ui/SmallButton';
import { ROLE_LABEL, ROLES } from '../display/playVocabulary';
import { SeatCard } from './SeatCard';

interface SeatsSectionProps {
  play: PlayDetail;
  onAdd: () => void;
  onEdit: (seat: PlaySeat) => void;
  canEditSeat: (seat: PlaySeat) => boolean;
}

/** Who sat at the table, by role. */
export function SeatsSection({ play, onAdd, onEdit, canEditSeat }: SeatsSectionProps) {
  const { t } = useTranslation('people');
  const groups = ROLES.map((role) => ({ role, seats: play.seats.filter((seat) => seat.role === role) })).filter(
    ({ seats }) => seats.length > 0,
  );
  const { canEdit, seatId } = play.viewer;
  return (
    <SectionCard
      title={t('play.seats')}
      extra={groups.map(({ role, seats }) => `${ROLE_LABEL[role]} ${seats.length}`).join(' · ')}
      action={canEdit && <SmallButton icon={Plus} label={t('play.add_seat')} onPress={onAdd} />}
    >
      {groups.length > 0 && (
        <View className="flex-row flex-wrap justify-between gap-y-2.5">
          {groups
            .flatMap(({ seats }) => seats)
            .map((seat) => (
              <View key={seat.id} style={{ width: '48.5%' }}>
                <SeatCard
                  seat={seat}
                  isMine={seat.id === seatId}
                  onEdit={canEditSeat(seat) ? () => onEdit(seat) : undefined}
                />
              </View>
            ))}
        </View>
      )}
    </SectionCard>
  );
}
