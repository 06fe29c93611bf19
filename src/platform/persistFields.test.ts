import { create } from 'zustand';
import { keyValueStorage } from './keyValueStorage';
import { persistFields } from './persistFields';

const settled = () => new Promise((resolve) => setTimeout(resolve));

let mockStored: string | null;
let mockAnswer: () => void;
jest.mock('./keyValueStorage', () => ({
  keyValueStorage: {
    getItem: jest.fn(() => new Promise((resolve) => (mockAnswer = () => resolve(mockStored)))),
    setItem: jest.fn(async () => undefined),
  },
}));

const start = (stored: string | null) => {
  mockStored = stored;
  jest.mocked(keyValueStorage.setItem).mockClear();
  const store = create(() => ({ sort: 'new', size: 1, passing: 0 }));
  const read = persistFields(store, { name: 'list', version: 1, fields: ['sort', 'size'] });
  return { store, read };
};
const record = (state: object, version = 1) => JSON.stringify({ state, version });

test.each([
  ['stored fields replace defaults one by one', record({ sort: 'old' }), { sort: 'old', size: 1 }],
  ['another version is not ours to read', record({ sort: 'old' }, 0), { sort: 'new', size: 1 }],
  ['nor is what was damaged', '{"state":', { sort: 'new', size: 1 }],
])('%s', async (_, stored, expected) => {
  const { store, read } = start(stored);
  mockAnswer();
  await read;
  expect(store.getState()).toMatchObject(expected);
  expect(keyValueStorage.setItem).not.toHaveBeenCalled();
});

test('a choice made during the first read stays, and takes the rest of the record along', async () => {
  const { store, read } = start(record({ sort: 'old', size: 9 }));
  store.setState({ sort: 'best' });
  expect(keyValueStorage.setItem).not.toHaveBeenCalled();
  mockAnswer();
  await read;
  expect(store.getState()).toMatchObject({ sort: 'best', size: 9 });
  await settled();
  // Another tab of the browser has stored something meanwhile.
  mockStored = record({ sort: 'old', size: 12 });
  mockAnswer();
  await settled();
  expect(keyValueStorage.setItem).toHaveBeenCalledWith('list', record({ sort: 'best', size: 12 }));

  store.setState({ passing: 1 });
  expect(keyValueStorage.setItem).toHaveBeenCalledTimes(1);
});
