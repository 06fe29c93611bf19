import { getDocumentAsync } from 'expo-document-picker';
import { pickDocuments } from './pickDocuments';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

test.each([
  [['audio/mpeg', 'audio/ogg'], 'audio/mpeg'],
  [undefined, 'application/octet-stream'],
])('of %s, a file without a type is %s', async (type, expected) => {
  const file = { uri: 'file:///song', name: 'song', lastModified: 0 };
  jest.mocked(getDocumentAsync).mockResolvedValueOnce({ canceled: false, assets: [file] });
  await expect(pickDocuments({ type })).resolves.toMatchObject([{ mimeType: expected }]);
});

test('only a picker that is open already keeps quiet about its failure', async () => {
  const refuse = (code: string) =>
    jest.mocked(getDocumentAsync).mockRejectedValueOnce(Object.assign(new Error(code), { code }));
  refuse('ERR_PICKING_IN_PROGRESS');
  await expect(pickDocuments()).resolves.toEqual([]);
  refuse('ERR_FAILED_TO_READ_DOCUMENT');
  await expect(pickDocuments()).rejects.toThrow();
});
