import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PlaySeat, PlaySession } from '@/contract/play';
import { useTheme } from '@/theme/ThemeContext';
import { NamedIcon } from '@/ui/NamedIcon';
import { Text } from '@/ui/Text';
import { seatName } from '../display/playVocabulary';
import { SeatAvatar } from '../display/SeatAvatar';

interface SessionAttendanceProps {
  seats: PlaySeat[];
  attendees: PlaySession['attendees'];
}

/** Who came, who was missing, and who played somebody else that evening. */
export function SessionAttendance({ seats, attendees }: SessionAttendanceProps) {
  const { t } = useTranslation('people');
  // A seat may have been taken away since.
  const present = attendees.flatMap(({ seatId, character }) => {
    const seat = seats.find(({ id }) => id === seatId);
    return seat ? { seat, character } : [];
  });
  const came = new Set(attendees.map(({ seatId }) => seatId));
  const absent = seats.filter(({ id, status }) => status !== 'pending' && !came.has(id));
  return (
    <>
      <View className="flex-row flex-wrap gap-1.5">
        {present.map(({ seat }) => (
          <SeatAvatar key={seat.id} user={seat.user} name={seat.displayName} size={26} withProfile />
        ))}
        {absent.map((seat) => (
          <NamedIcon key={seat.id} name={`${seatName(seat)} · ${t('play.absent')}`}>
            <SeatAvatar user={seat.user} name={seat.displayName} size={26} dimmed />
          </NamedIcon>
        ))}
      </View>
      {present.map(
        ({ seat, character }) =>
          character && (
            <SwapChip
              key={seat.id}
              label={t('play.swapped_to', { name: seatName(seat), character: character.name })}
            />
          ),
      )}
    </>
  );
}

function SwapChip({ label }: { label: string }) {
  const { colors } = useTheme();
  return (
    <View className="self-start rounded-md px-2 py-1" style={{ backgroundColor: 'rgba(245,158,11,0.12)' }}>
      <Text size="xs" color={colors.warning}>
        {label}
      </Text>
    </View>
  );
}
