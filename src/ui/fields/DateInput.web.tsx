import { useRef } from 'react';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { clampDate } from '../format/localDate';
import type { DateInputProps } from './DateInput';
import { DatePill } from './DatePill';

/** The browser's calendar opens from a date field; an unseen one lies under the pill. */
export function DateInput({ value, onChange, label, display, placeholder, max }: DateInputProps) {
  const { colorScheme } = useTheme();
  const field = useRef<HTMLInputElement>(null);
  return (
    <View>
      <input
        ref={field}
        type="date"
        value={value}
        max={max}
        tabIndex={-1}
        aria-hidden
        // The calendar's "clear" sends an empty text: a date that is set can be changed, not taken away.
        onChange={({ target }) => target.value && onChange(clampDate(target.value, max))}
        style={{ colorScheme, position: 'absolute', inset: 0, width: '100%', opacity: 0, pointerEvents: 'none' }}
      />
      <DatePill
        text={value ? display : (placeholder ?? display)}
        active={!!value}
        label={label}
        onPress={() => field.current?.showPicker()}
      />
    </View>
  );
}
