import { notifyManager, QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Linking } from 'react-native';
import { toast } from 'sonner-native';
import i18n from '@/i18n/i18n';
import { expectPicture } from '../cards/pictureArrivals';
import { useRecruitActions } from './useRecruitActions';

let mockIsGranted: boolean;
const mockDone: string[] = [];
jest.mock('expo-media-library', () => ({
  requestPermissionsAsync: async () => ({ granted: mockIsGranted }),
  Asset: { create: async (uri: string) => mockDone.push(`kept ${uri}`) },
}));
jest.mock('react-native-view-shot', () => ({
  captureRef: async (_: unknown, { width, height }: { width: number; height: number }) => `${width}x${height}.png`,
}));
jest.mock('expo-sharing', () => ({
  isAvailableAsync: async () => mockIsGranted,
  shareAsync: async (uri: string, { dialogTitle }: { dialogTitle: string }) =>
    mockDone.push(`shared ${uri} as ${dialogTitle}`),
}));
jest.mock('sonner-native', () => ({ toast: Object.assign(jest.fn(), { success: jest.fn(), error: jest.fn() }) }));
jest.mock('@/frame/upload/useUpload', () => ({
  useUpload: () => ({ upload: () => Promise.reject(new Error('upload failed: 500')) }),
}));

notifyManager.setScheduler(queueMicrotask); // so that screens change before `act` ends
const queryClient = new QueryClient();
afterEach(() => queryClient.clear());

const TEXT = '【CoC PL募集】\n#TRPG & more';

async function poster() {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const { result } = await renderHook(
    () =>
      useRecruitActions({
        cardRef: { current: null },
        style: 'ink',
        scenarioId: '1',
        title: 'Ash',
        alt: 'Ash',
        text: TEXT,
        onTaken: () => mockDone.push('taken'),
      }),
    { wrapper },
  );
  return { run: (press: (shown: typeof result.current) => void) => act(async () => press(result.current)) };
}

beforeEach(async () => {
  await i18n.changeLanguage('en');
  mockDone.length = 0;
  for (const kind of ['success', 'error'] as const) {
    jest.spyOn(toast, kind).mockImplementation((...[message]) => mockDone.push(`${kind}: ${message}`));
  }
  jest.spyOn(Linking, 'openURL').mockImplementation(async (url) => void mockDone.push(url));
});

const POST = 'https://x.example/intent/post?text=%E3%80%90CoC%20PL%E5%8B%9F%E9%9B%86%E3%80%91%0A%23TRPG%20%26%20more';

test('X opens with the text, whether or not the picture may be kept for it', async () => {
  const { run } = await poster();
  mockIsGranted = true;
  await run(({ postToX }) => postToX());
  expect(mockDone.splice(0)).toEqual(['kept 1200x800.png', 'taken', 'success: Saved to Photos', POST, 'taken']);
  mockIsGranted = false;
  await run(({ postToX }) => postToX());
  expect(mockDone.splice(0)).toEqual(['error: Allow photo access to save the image', POST, 'taken']);
  await run(({ saveToPhotos }) => saveToPhotos());
  expect(mockDone).toEqual(['error: Allow photo access to save the image']);
});

test('the picture is shared under the scenario’s title, where there is a way to', async () => {
  const { run } = await poster();
  const plain = jest.mocked(toast);
  for (mockIsGranted of [true, false]) await run(({ share }) => share());
  expect(mockDone).toEqual(['shared 1200x800.png as Ash', 'taken']);
  expect(plain.mock.calls).toEqual([['Something went wrong']]);
});

test('the picture is taken once its cover has come', async () => {
  const { run } = await poster();
  mockIsGranted = true;
  const arrive = expectPicture();
  await run(({ share }) => share());
  expect(mockDone).toEqual([]);
  await act(async () => arrive());
  expect(mockDone).toEqual(['shared 1200x800.png as Ash', 'taken']);
});

test('a poster that can’t be uploaded opens no composer', async () => {
  const onReady = jest.fn();
  await (await poster()).run(({ prepareStatus }) => prepareStatus(onReady));
  expect(mockDone).toEqual(["error: Couldn't upload the image. Please try again."]);
  expect(onReady).not.toHaveBeenCalled();
});
