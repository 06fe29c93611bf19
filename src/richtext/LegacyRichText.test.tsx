import { fireEvent, render, screen } from '@testing-library/react-native';
import i18n from '@/i18n/i18n';
import { shownText } from '../../test/shownText';
import { LegacyRichText } from './LegacyRichText';
import { slateToPlainText } from './slateToPlainText';

const mockPush = jest.fn();
jest.mock('expo-router', () => ({ router: { push: (...args: unknown[]) => mockPush(...args) } }));

beforeAll(() => i18n.changeLanguage('en'));

const text = (value: string, marks = {}) => ({ text: value, ...marks });
const block = (type: string, ...children: unknown[]) => ({ type, children });
const item = (value: string, ...more: unknown[]) => block('li', block('lic', text(value)), ...more);

test.each([
  ['untyped', [{ children: [text('a\n'), text('\n\ufeffb\nc')] }, text('d')], 'ab\nc | d'],
  ['headings', [block('h1', text('a')), block('h6', text('b'))], 'h1(a) | h6(b)'],
  [
    'marks',
    [
      block(
        'p',
        text('a', { bold: true, italic: true, underline: true, strikethrough: true }),
        text('b', { code: true, highlight: true }),
        text('c', { highlight: true, backgroundColor: 'red', color: 'blue' }),
      ),
    ],
    'bold italic underline line-through(a)code(b)blue on red(c)',
  ],
  [
    'lists',
    [block('ol', item('a', block('ol', item('b'), item('c'))), item('d'), item('e', block('ul', item('f'))))],
    '1.  a 1.  b 2.  c | 2.  d | 3.  e •   f',
  ],
  [
    'quotes',
    [block('blockquote', text('a')), block('blockquote', block('p', text('b')), text('c'))],
    'quote(a) | quote(b | c)',
  ],
  ['code', [block('code_block', block('code_line', text('a')), text('b'))], 'a | b'],
  [
    'pictures',
    [
      { type: 'img', url: 'https://a.example/b.png', caption: [block('p', text('c'))] },
      { type: 'img' },
      { type: 'img', url: 'file:///d' },
    ],
    'picture(https://a.example/b.png) | c',
  ],
  [
    'a picture in a paragraph',
    [block('p', text('a'), { type: 'img', url: 'https://b.c' }, { type: 'a', url: '/d', children: [text('e')] })],
    'a | picture(https://b.c) | e',
  ],
  ['details', [block('details', text('a')), { type: 'details', summary: 'b' }], '[Spoiler] | [b]'],
  ['unknown types', [block('poll'), block('poll', text('a')), block('poll', block('p', text('b')))], 'a | b'],
  ['no document', { text: 'a' }, ''],
  [
    'no nodes',
    [null, 1, 'a', { type: 'img', url: {} }, { type: 7, children: 'b' }, { text: null }, text('c')],
    ' |  | c',
  ],
])('%s', async (_, nodes, shown) => {
  await render(<LegacyRichText nodes={nodes as unknown[]} />);
  expect(shownText()).toBe(shown);
});

test('links lead on, embedded media by their address', async () => {
  const link = { type: 'a', url: '/scenario/1', children: [text('a')] };
  await render(<LegacyRichText nodes={[block('p', link), { type: 'media_embed', url: '/b' }]} size="sm" />);
  await fireEvent.press(screen.getByText('a'));
  await fireEvent.press(screen.getByText('/b'));
  expect(mockPush.mock.calls.flat()).toEqual(['/scenario/1', '/b']);
});

test('a document of any depth and length is drawn', async () => {
  let deep: unknown = text('a');
  for (let depth = 0; depth < 100_000; depth += 1) deep = block('blockquote', deep);
  const long = { children: Array.from({ length: 200_000 }, () => text('b')) };
  await render(<LegacyRichText nodes={[text('c'), deep, long]} />);
  expect(shownText()).toMatch(/^c .*b/);
  expect(slateToPlainText([text('c'), deep, long])).toMatch(/^c b/);
});

test.each([
  [[], ''],
  [[block('p', text('a\n'), text('b')), text(' c\n d ')], 'ab c d'],
  [
    [block('blockquote', block('p', text('a')), block('p', text('b'))), { type: 'img', caption: [text('c')] }],
    'ab',
  ],
])('%j as one line', (nodes, line) => expect(slateToPlainText(nodes)).toBe(line));
