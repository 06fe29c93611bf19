import { fileKind } from './fileKind';
import { fileSizeText } from './fileSizeText';

const OFFICE = 'application/vnd.openxmlformats-officedocument.';

test.each([
  ['Budget.XLSX', `${OFFICE}spreadsheetml.sheet`, 'spreadsheet'],
  ['slides.pptx', `${OFFICE}presentationml.presentation`, 'document'],
  ['slides.pptx', '', 'other'],
  ['clip.ts', 'video/mp2t', 'video'],
  ['clip.ts', '', 'text'],
  ['archive.tar.gz', 'application/octet-stream', 'archive'],
  ['pdf', '', 'pdf'],
  ['ends with a dot.', '', 'other'],
])('%s of type "%s" is shown as %s', (name, type, kind) => {
  expect(fileKind(name, type)).toBe(kind);
});

test.each([
  [512, '512 B'],
  [1536, '1.5 KB'],
  [1_000_000, '976.56 KB'],
  [1_048_575, '1024 KB'],
  [1_048_576, '1 MB'],
  [1024 ** 3, '1 GB'],
  [3 * 1024 ** 4, '3072 GB'],
])('%i bytes read %s', (bytes, text) => {
  expect(fileSizeText(bytes)).toBe(text);
});
