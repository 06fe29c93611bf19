import { act, renderHook } from '@testing-library/react-native';
import { saveComposerDraft, type ComposerDraft } from './composerDrafts';
import { valuesOf } from './composerValues';
import { startingDraft } from './statusDraft';
import { useComposerValues } from './useComposerValues';

const mockDrafts: ComposerDraft['values'][] = [];
jest.mock('./composerDrafts', () => ({
  saveComposerDraft: jest.fn((_key: string, values: object) => void (mockDrafts[0] = values)),
  clearComposerDraft: jest.fn(async () => void (mockDrafts.length = 0)),
}));
beforeEach(() => void (mockDrafts.length = 0));

const start = valuesOf(startingDraft({ draft: { text: 'One map' } }));

async function open(isOut: boolean, kept: ComposerDraft['values'] | undefined = mockDrafts[0]) {
  const { result } = await renderHook(() =>
    useComposerValues({ start, kept: kept && { values: kept, savedAt: 0 }, isOut, draftKey: 'post', isLocked: false }),
  );
  return { result, change: (...changes: Parameters<typeof result.current.change>) => act(() => result.current.change(...changes)) };
}

test('an option that is touched first joins the unsent edit that is offered, and other words take its place', async () => {
  const unsent = { text: 'Two maps', language: 'ja' };
  const { result, change } = await open(true, unsent);
  await change({ sensitive: true });
  expect(result.current).toMatchObject({ values: { text: 'One map' }, offer: { values: unsent } });
  expect(mockDrafts).toEqual([{ ...unsent, sensitive: true }]);
  await change({ sensitive: false });
  expect(mockDrafts).toEqual([unsent]);
  await change({ sensitive: true });
  await act(() => result.current.loadOffer());
  expect(result.current).toMatchObject({ values: { ...unsent, sensitive: true }, offer: null });

  const other = await open(true, unsent);
  await other.change({ text: 'No map' });
  expect(other.result.current.offer).toBeNull();
  expect(mockDrafts).toEqual([{ text: 'No map' }]);
});

test.each(['', ' ', 'One map'])('words that were given up (%j) leave their audience to no other post', async (left) => {
  const first = await open(false);
  await first.change({ text: 'Only for Mira', visibility: 'direct' });
  expect((await open(false)).result.current.values.visibility).toBe('direct');
  await first.change({ text: left });
  expect(saveComposerDraft).toHaveBeenCalled();
  expect((await open(false)).result.current.values).toEqual(start);
});
