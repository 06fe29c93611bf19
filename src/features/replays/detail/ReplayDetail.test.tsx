import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { WebViewProps } from 'react-native-webview';
import type { Replay } from '@/contract/replay';
import '@/i18n/i18n';
import { showError } from '@/ui/overlay/showError';
import { ReplayDetail } from './ReplayDetail';

let mockPlayer: WebViewProps;
jest.mock('react-native-webview', () => ({ WebView: (props: WebViewProps) => void (mockPlayer = props) }));
jest.mock('@/ui/overlay/showError', () => ({ showError: jest.fn() }));

test('a video that can’t be loaded says so, and can be played again', async () => {
  const replay = { bvid: 'BV1', title: 'Lamp', duration: 60, pages: [], owner: { mid: 7, name: 'Mira', face: '' } };
  await render(<ReplayDetail replay={replay as unknown as Replay} />);
  await fireEvent.press(screen.getByLabelText(/^Play/));
  expect(screen.queryByLabelText(/^Play/)).toBeNull();
  await act(async () => mockPlayer.onError!({} as never));
  expect(showError).toHaveBeenCalledWith('Please check your connection and try again');
  expect(screen.getByLabelText(/^Play/)).toBeOnTheScreen();
});
