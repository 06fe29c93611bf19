import { DateTimePickerAndroid } from '@react-native-community/datetimepicker';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import i18n from '@/i18n/i18n';
import { localDateString } from '@/ui/format/localDate';
import { WhenField } from './WhenField';

jest.mock('@react-native-community/datetimepicker', () => ({ DateTimePickerAndroid: { open: jest.fn() } }));
afterEach(() => jest.useRealTimers());

test('whoever played past midnight can choose the new day', async () => {
  await i18n.changeLanguage('en');
  jest.useFakeTimers({ now: new Date(2026, 2, 14, 23, 59, 30) });
  const value = { date: '2026-03-14', precision: 'day' } as const;
  await render(<WhenField value={value} onChange={jest.fn()} hours="" onHoursChange={jest.fn()} />);
  await act(() => jest.advanceTimersByTime(60_000));
  await fireEvent.press(screen.getByRole('button', { name: /^Date/ }));
  const [{ maximumDate }] = jest.mocked(DateTimePickerAndroid.open).mock.lastCall!;
  expect(localDateString(maximumDate!)).toBe('2026-03-15');
});
