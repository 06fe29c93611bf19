import type { LucideIcon } from 'lucide-react-native';
import Calendar from 'lucide-react-native/icons/calendar';
import Clock from 'lucide-react-native/icons/clock';
import Lock from 'lucide-react-native/icons/lock';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { PlayDetail } from '@/contract/play';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { useDuration } from '../display/playDuration';
import { StatusBadge } from '../display/StatusBadge';
import { usePlayDateFormat } from '../display/usePlayDateFormat';

/** The line under a play's title. */
export function PlayFacts({ play }: { play: PlayDetail }) {
  const { t } = useTranslation('people');
  const formatDuration = useDuration();
  const dates = useDateSpan(play);
  const minutes = play.sessions.reduce((sum, { durationMinutes }) => sum + (durationMinutes ?? 0), 0);
  return (
    <View className="flex-row flex-wrap items-center gap-x-2.5 gap-y-1">
      <StatusBadge status={play.status} />
      {!!play.systemName && <MetaItem label={play.systemName} />}
      {!!play.title && <MetaItem label={play.title} />}
      {play.accessLevel === 'private' && <MetaItem icon={Lock} label={t('play.private')} />}
      {dates.length > 0 && <MetaItem icon={Calendar} label={dates} />}
      <MetaItem label={t('play.session_count', { count: play.sessions.length })} />
      {minutes > 0 && <MetaItem icon={Clock} label={formatDuration(minutes)} />}
    </View>
  );
}

/** From the first session to the last. Two that read the same are one. */
function useDateSpan({ sessions }: PlayDetail) {
  const formatDate = usePlayDateFormat();
  const ends = [sessions[0], sessions.at(-1)].flatMap((session) =>
    session ? formatDate(session.playedAt, session.datePrecision) : [],
  );
  return [...new Set(ends)].map((end, index, { length }) => (index < length - 1 ? `${end} –` : end));
}

interface MetaItemProps {
  icon?: LucideIcon;
  /** Or its parts, for lines to break between: a Chinese date would break before its last sign. */
  label: string | readonly string[];
}

function MetaItem({ icon: Icon, label }: MetaItemProps) {
  const { colors } = useTheme();
  return (
    <View className="shrink flex-row items-center gap-1">
      {Icon && <Icon size={13} color={colors.ink500} />}
      <View className="shrink flex-row flex-wrap gap-x-1">
        {[label].flat().map((part) => (
          <Text key={part} className="shrink text-[13px] leading-[18px] text-ink-500">
            {part}
          </Text>
        ))}
      </View>
    </View>
  );
}
