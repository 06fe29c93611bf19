import { fireEvent, render, screen } from '@testing-library/react-native';
import { RateStars } from './RateStars';

test.each([
  ['increment', 4, 6],
  ['decrement', 4, 2],
  ['increment', 10, 10],
  ['decrement', 0, 0],
])('a screen reader can %s a score of %i to %i', async (actionName, value, expected) => {
  const onChange = jest.fn();
  await render(<RateStars interactive value={value} onChange={onChange} />);
  await fireEvent(screen.getByRole('adjustable'), 'accessibilityAction', { nativeEvent: { actionName } });
  expect(onChange).toHaveBeenCalledWith(expected);
});
