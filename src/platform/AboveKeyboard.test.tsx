import { render, screen } from '@testing-library/react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { AboveKeyboard } from './AboveKeyboard';

const METRICS = { frame: { x: 0, y: 0, width: 390, height: 844 }, insets: { top: 24, right: 0, bottom: 48, left: 0 } };

test.each([
  [0.5, -20],
  [1, -40],
])('a bar that keeps clear of the navigation bar sinks behind the keyboard (%d)', async (progress, marginBottom) => {
  jest.mocked(useReanimatedKeyboardAnimation).mockReturnValue({ progress: { get: () => progress } } as never);
  await render(
    <SafeAreaProvider initialMetrics={METRICS}>
      <AboveKeyboard testID="bar" />
    </SafeAreaProvider>,
  );
  expect(screen.getByTestId('bar')).toHaveStyle({ marginBottom });
});
