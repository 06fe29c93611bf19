import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';
import { useClock } from '@/ui/format/useClock';
import { LoadError } from '@/ui/screen/LoadError';
import { SectionCard } from '@/ui/SectionCard';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { useContributionCalendar } from '../queries';
import { activeDays, buildCalendar, todayInLedger, type CalendarWeek } from './calendar';

const WEEKS = 26;
const CELL = 9;

/** The days of the last half year on which somebody did something. */
export function ContributionCalendar({ userId }: { userId: string }) {
  const { t } = useTranslation('people');
  const { data, error } = useContributionCalendar(userId);
  const today = useClock(() => todayInLedger(Date.now()));
  if (!data) {
    if (!error) return <Skeleton width="100%" height={150} borderRadius={16} />;
    return (
      <SectionCard>
        <LoadError inline error={error} />
      </SectionCard>
    );
  }
  const weeks = buildCalendar(data.days, today, WEEKS);
  return (
    <SectionCard>
      <Text size="sm" weight="semibold">
        {t('contribution.calendarHalf', { count: activeDays(weeks) })}
      </Text>
      <Weeks weeks={weeks} />
      <Legend />
    </SectionCard>
  );
}

function Weeks({ weeks }: { weeks: readonly CalendarWeek[] }) {
  return (
    <View aria-hidden className="flex-row justify-between">
      {weeks.map((week, index) => (
        <View key={index} className="gap-[3px]">
          {week.map((cell, weekday) => (
            <Square key={weekday} level={cell?.level} />
          ))}
        </View>
      ))}
    </View>
  );
}

function Legend() {
  const { t } = useTranslation('people');
  return (
    <View aria-hidden className="flex-row items-center justify-end gap-[3px]">
      <Text size="xs" variant="muted" className="mr-1">
        {t('contribution.calendarLess')}
      </Text>
      {[0, 1, 2, 3, 4].map((level) => (
        <Square key={level} level={level} />
      ))}
      <Text size="xs" variant="muted" className="ml-1">
        {t('contribution.calendarMore')}
      </Text>
    </View>
  );
}

function Square({ level }: { level: number | undefined }) {
  const { colors } = useTheme();
  const backgroundColor = level === undefined ? 'transparent' : colorOf(level, colors);
  return <View style={{ width: CELL, height: CELL, borderRadius: 2, backgroundColor }} />;
}

const colorOf = (level: number, { muted, primary }: ThemeColors) =>
  [muted, `${primary}66`, `${primary}99`, `${primary}cc`][level] ?? primary;
