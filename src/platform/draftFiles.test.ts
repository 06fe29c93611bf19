import {
  readDraft,
  readDraftText,
  rememberedDraftOwner,
  removeOwnDrafts,
  removeDraft,
  setDraftOwner,
  writeDraftText,
  writeDraftTextSoon,
} from './draftFiles';

const mockFiles = new Map<string, string>();
jest.mock('./documentFiles', () => ({
  documentFiles: {
    read: async (name: string) => mockFiles.get(name) ?? null,
    write: async (name: string, text: string) => void mockFiles.set(name, text),
    remove: async (name: string) => void mockFiles.delete(name),
    list: async () => [...mockFiles.keys()],
  },
}));

beforeEach(() => {
  jest.useFakeTimers();
  mockFiles.clear();
  setDraftOwner(null);
});

test('a draft belongs to whoever typed it, and what a guest typed to the account that signs in next', async () => {
  setDraftOwner('ann');
  writeDraftTextSoon('review', () => "Ann's");
  setDraftOwner(null);
  expect(await readDraftText('review')).toBeNull();
  setDraftOwner('ben');
  expect(await readDraftText('review')).toBeNull();
  await writeDraftText('review', "Ben's");
  setDraftOwner(null);
  writeDraftTextSoon('topic', () => 'from a guest');
  setDraftOwner('ann');
  expect([await readDraftText('review'), await readDraftText('topic')]).toEqual(["Ann's", 'from a guest']);

  await removeOwnDrafts();
  expect([...mockFiles.values()]).toEqual(["Ben's", 'ann']);
  expect(await rememberedDraftOwner()).toBe('ann');
  setDraftOwner(null);
  expect(await rememberedDraftOwner()).toBeNull();
});

test('what a guest typed goes over no draft of the member who signs in', async () => {
  const draft = (text: string) => JSON.stringify({ text, savedAt: Date.now() });
  setDraftOwner('ann');
  await writeDraftText('review', draft('an hour of work'));
  for (const letter of ['a', 'b']) {
    setDraftOwner(null);
    await writeDraftText('review', draft(letter));
    setDraftOwner('ann');
    expect(await readDraftText('review')).toBe(draft(letter));
  }
  // Each has its turn, the latest first.
  await removeDraft('review');
  expect(await readDraftText('review')).toBe(draft('a'));
  await removeDraft('review');
  expect(await readDraftText('review')).toBe(draft('an hour of work'));
  await removeDraft('review');
  expect(await readDraftText('review')).toBeNull();
});

test('a burst of changes is written once, after the last, and read back before that', async () => {
  writeDraftTextSoon('a:b/c', () => 'one');
  jest.advanceTimersByTime(500);
  writeDraftTextSoon('a:b/c', () => 'two');
  jest.advanceTimersByTime(599);
  expect(mockFiles.size).toBe(0);
  expect(await readDraftText('a:b/c')).toBe('two');
  jest.advanceTimersByTime(1);
  expect([...mockFiles]).toEqual([['a_b_c.json', 'two']]);
});

test('what is removed or replaced is not brought back by an earlier change', async () => {
  writeDraftTextSoon('sent', () => 'late');
  await removeDraft('sent');
  writeDraftTextSoon('handed-over', () => 'late');
  await writeDraftText('handed-over', 'new');
  jest.advanceTimersByTime(1000);
  expect([...mockFiles]).toEqual([['handed-over.json', 'new']]);
});

const DAYS_30 = 30 * 24 * 60 * 60_000;

test.each([
  ['30 days old', () => JSON.stringify({ savedAt: Date.now() - DAYS_30 }), true],
  ['dated by a text', () => JSON.stringify({ savedAt: new Date().toISOString() }), true],
  ['older', () => JSON.stringify({ savedAt: Date.now() - DAYS_30 - 1 }), false],
  ['without a date', () => '{}', false],
  ['cut short', () => '{"savedAt":1', false],
  ['no record', () => 'null', false],
])('a draft that is %s', async (_, text, isKept) => {
  mockFiles.set('draft.json', text());
  expect((await readDraft('draft')) !== null).toBe(isKept);
  expect(mockFiles.has('draft.json')).toBe(isKept);
});
