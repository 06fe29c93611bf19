import { act, renderHook } from '@testing-library/react-native';
import { launchImageLibraryAsync } from 'expo-image-picker';
import { useState } from 'react';
import { toast } from 'sonner-native';
import i18n from '@/i18n/i18n';
import type { PickedFile } from '@/platform/PickedFile';
import type { MediaDraft } from './mediaDrafts';
import { useMediaDrafts } from './useMediaDrafts';

jest.mock('expo-image-picker', () => ({ launchImageLibraryAsync: jest.fn() }));
jest.mock('sonner-native', () => ({ toast: { error: jest.fn() } }));
jest.mock('@/frame/upload/useUpload', () => ({
  useUpload: () => ({
    fromPicker: (picking: Promise<unknown>) => picking,
    upload: async ({ prepare }: PickedFile) => ({ url: await prepare!() }),
  }),
}));

const mockShrinking = Promise.withResolvers<void>();
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: {},
  ImageManipulator: {
    manipulate: (uri: string) => ({
      renderAsync: async () => {
        await mockShrinking.promise;
        if (uri === 'broken') throw new Error('not a picture');
        return { saveAsync: async () => ({ uri }), release: () => undefined };
      },
      release: () => undefined,
    }),
  },
}));

const choose = (...uris: string[]) =>
  jest.mocked(launchImageLibraryAsync).mockResolvedValueOnce({
    canceled: false,
    assets: uris.map((uri) => ({ uri, mimeType: 'image/heic', width: 4000, height: 3000 })),
  });

test('photos count from the moment they are chosen, and one that can’t be shrunk leaves the others', async () => {
  await i18n.changeLanguage('en');
  const { result } = await renderHook(() => {
    const [media, setMedia] = useState<MediaDraft[]>([]);
    return { media, ...useMediaDrafts(media, (added) => setMedia((before) => [...before, ...added])) };
  });
  choose('one', 'broken', 'three');
  await act(async () => result.current.pick());
  expect(result.current.pending).toBe(3);
  choose('four', 'five');
  await act(async () => result.current.pick());
  expect([result.current.pending, result.current.canAdd]).toEqual([4, false]);

  await act(async () => mockShrinking.resolve());
  expect(result.current.pending).toBe(0);
  expect(result.current.media.map(({ url, mediaType }) => [url, mediaType])).toEqual([
    ['one', 'image/jpeg'],
    ['three', 'image/jpeg'],
    ['four', 'image/jpeg'],
  ]);
  expect(jest.mocked(toast.error).mock.calls).toEqual([
    ['Up to 4 images, or one video or audio file'],
    ['Upload failed'],
  ]);
});
