import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { clampDate, localDateString, parseLocalDate } from '../format/localDate';
import { DatePill } from './DatePill';

export interface DateInputProps {
  /** A local date, or empty. */
  value: string;
  onChange: (date: string) => void;
  label: string;
  /** How the value reads. */
  display: string;
  placeholder?: string;
  /** The latest date that can be chosen. */
  max?: string;
}

/** A day, chosen in the system's own calendar. */
export function DateInput({ value, onChange, label, display, placeholder, max }: DateInputProps) {
  function open() {
    DateTimePickerAndroid.open({
      mode: 'date',
      value: parseLocalDate(value || clampDate(localDateString(new Date()), max)),
      maximumDate: max ? parseLocalDate(max) : undefined,
      onValueChange: (_event, date) => onChange(clampDate(localDateString(date), max)),
    });
  }
  return <DatePill text={value ? display : (placeholder ?? display)} active={!!value} label={label} onPress={open} />;
}
