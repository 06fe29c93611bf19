import { useState } from 'react';
import { View } from 'react-native';
import { ChoiceSheet } from '../overlay/ChoiceSheet';
import { clampDate } from '../format/localDate';
import { useClock } from '../format/useClock';
import { DatePill } from './DatePill';

const LISTED_YEARS = 31;

interface MonthYearInputProps {
  /** A local date of which the year and the month count. */
  value: string;
  precision: 'month' | 'year';
  onChange: (date: string) => void;
  locale: string;
  yearLabel: string;
  monthLabel: string;
  /** The latest date that can be chosen. */
  max?: string;
}

/** A month or a year, for what nobody remembers to the day. */
export function MonthYearInput({
  value,
  precision,
  onChange,
  locale,
  yearLabel,
  monthLabel,
  max,
}: MonthYearInputProps) {
  const [open, setOpen] = useState<'year' | 'month' | null>(null);
  const [year = '', month = ''] = value.split('-');
  const yearName = yearNames(locale);
  const thisYear = useClock(() => new Date().getFullYear());
  const years = listYears(yearName, max ? thisYear : thisYear + 1);
  const months = listMonths(locale, year, max);
  const choose = (nextYear: string, nextMonth: string) => onChange(clampDate(`${nextYear}-${nextMonth}-01`, max));
  const close = () => setOpen(null);

  return (
    <View className="flex-row gap-2">
      <DatePill text={yearName(Number(year))} active label={yearLabel} onPress={() => setOpen('year')} />
      {precision === 'month' && (
        <DatePill
          text={months.find(({ key }) => key === month)?.label}
          active
          label={monthLabel}
          onPress={() => setOpen('month')}
        />
      )}
      <ChoiceSheet
        visible={open === 'year'}
        title={yearLabel}
        choices={years}
        selected={year}
        onSelect={(key) => choose(key, month)}
        onClose={close}
      />
      <ChoiceSheet
        visible={open === 'month'}
        title={monthLabel}
        choices={months}
        selected={month}
        onSelect={(key) => choose(year, key)}
        onClose={close}
      />
    </View>
  );
}

function listYears(yearName: (year: number) => string, last: number) {
  return Array.from({ length: LISTED_YEARS }, (_, index) => {
    const year = last - index;
    return { key: String(year), label: yearName(year) };
  });
}

export function listMonths(locale: string, year: string, max?: string) {
  const format = new Intl.DateTimeFormat(locale, { month: 'short' });
  return Array.from({ length: 12 }, (_, index) => {
    const key = String(index + 1).padStart(2, '0');
    return {
      key,
      label: format.format(new Date(2000, index, 15)),
      disabled: max !== undefined && `${year}-${key}-01` > max,
    };
  });
}

/** With one formatter for all of them: making one takes a phone far longer than using it. */
function yearNames(locale: string) {
  const format = new Intl.DateTimeFormat(locale, { year: 'numeric' });
  return (year: number) => format.format(new Date(year, 6, 1));
}
