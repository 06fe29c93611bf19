import type { StatusView } from '@/contract/status';
import { markdownToText, mentionText, textToMarkdown } from './composerText';
import { isPostComplete, publishInput, valuesOf } from './composerValues';
import { type AttachmentType, fitting, toAttachments, toMediaDrafts } from './mediaDrafts';
import { type ComposerSubject, startingDraft, type StatusDraft } from './statusDraft';

jest.mock('@/i18n/languageStore', () => ({ useLanguageStore: { getState: () => ({ language: 'ja' }) } }));

test.each([
  ['a\nb\n\nc\n', 'a  \nb\n\nc'],
  ['a\n \nb', 'a\n \nb'],
  ['  a \n\n\nb  ', '  a \n\n\nb'],
  [' \n ', ''],
])('lines stay lines in Markdown, and come back as they were: %j', (text, markdown) => {
  expect(textToMarkdown(text)).toBe(markdown);
  expect(markdownToText(markdown)).toBe(text.trimEnd());
});

test.each([
  ['\\#tag, C\\# and \\#3', '#tag, C# and #3'],
  ['\\# one\n  \\## two', '\\# one\n  \\## two'],
])('a line that was no heading becomes none: %j', (markdown, text) => expect(markdownToText(markdown)).toBe(text));

const ben = { id: 'b(1)', username: 'ben', displayName: 'Ben](https://evil.example) [', domain: null };
const away = { ...ben, domain: 'dice.example' };

test('a name can neither break its mention nor bring a link of its own', () => {
  expect(mentionText(ben)).toBe('[Ben(https://evil.example) ](mention:b%281%29) ');
  expect(mentionText(away)).toBe('@ben@dice.example ');
});

const post = (given: object) =>
  ({
    account: ben,
    content: 'one  \ntwo \\#3',
    contentType: 'markdown',
    cw: null,
    visibility: 'public',
    sensitive: false,
    language: null,
    attachments: [],
    poll: { options: [{ title: 'Yes' }, { title: 'No' }], multiple: true },
    replyId: 'above',
    ...given,
  }) as unknown as StatusView;

const mention = mentionText(ben);
const poll = { options: ['Yes', 'No'], multiple: true, expiresIn: 86_400 };

test.each<[string, ComposerSubject, Partial<StatusDraft>]>([
  ['nothing', {}, { text: '', visibility: 'public', language: 'ja', media: [], poll: null, replyId: null }],
  ['some words', { draft: { text: '#tag ' } }, { text: '#tag ', media: [], language: 'ja', replyId: null }],
  [
    'an answer among followers',
    { replyTo: post({ visibility: 'followers', cw: 'Ending' }) },
    { text: mention, visibility: 'followers', cw: 'Ending', replyId: null, poll: null },
  ],
  ['an answer to oneself', { replyTo: post({ account: { ...ben, id: 'me' } }) }, { text: '' }],
  ['an answer to nobody known', { replyTo: post({ account: null }) }, { text: '', visibility: 'public' }],
  ['a post to edit', { editing: post({}) }, { text: 'one\ntwo #3', language: null, poll: null, replyId: 'above' }],
  [
    'a post of another app to edit',
    { editing: post({ contentType: 'html', content: '<p>a<br>b</p><p>&lt;c&gt;</p>' }) },
    { text: 'a\nb\n\n<c>' },
  ],
])('the composer starts with %s', (_name, subject, draft) => {
  expect(startingDraft(subject, 'me')).toMatchObject(draft);
});

test.each<[string, AttachmentType[], string[], number[]]>([
  ['four pictures at most', ['Image'], ['image/png', 'text/plain', 'image/gif', 'image/png', 'image/png'], [0, 2, 3]],
  ['a film on its own', [], ['image/png', 'image/png', 'video/mp4', 'audio/ogg'], [2]],
  ['no film beside a picture', ['Image'], ['image/png', 'video/mp4'], []],
  ['nothing beside a recording', ['Audio'], ['image/png'], []],
  ['nothing more than a post from elsewhere has', Array(5).fill('Image'), ['image/png'], []],
])('a post takes %s', (_name, taken, types, places) => {
  const files = types.map((mimeType) => ({ mimeType }));
  expect(fitting(taken, files)).toEqual(places.map((place) => files[place]));
});

test('attachments of other apps become what they are, and blank descriptions none', () => {
  const drafts = toMediaDrafts([
    { type: 'Document', url: 'a', mediaType: 'audio/ogg', name: ' ' },
    { type: 'Document', url: 'b', width: 3 },
  ]);
  expect(drafts.map(({ type }) => type)).toEqual(['Audio', 'Image']);
  expect(toAttachments(drafts)[0]).toEqual({ type: 'Audio', url: 'a', mediaType: 'audio/ogg', name: undefined });
});

const values = valuesOf(startingDraft({}));
const picture = { type: 'Image' as const, url: 'a', name: '' };

test.each([
  [{ text: ' \n' }, false],
  [{ media: [picture] }, true],
  [{ media: [picture], poll }, false],
  [{ text: 'a', poll }, true],
  [{ text: 'a', poll: { ...poll, options: ['a', ' a'] } }, false],
  [{ text: 'a', poll: { ...poll, options: ['a', 'A'] } }, true],
  [{ text: 'a', hasWarning: true, warning: ' ' }, false],
])('whether it can be sent: %j', (changes, isReady) => {
  expect(isPostComplete({ ...values, ...changes })).toBe(isReady);
});

test('what is for few is for nobody to quote, and a warning covers the media', () => {
  const shown = { ...values, media: [picture], sensitive: true, warning: ' Ending ' };
  expect(publishInput(shown, {})).toMatchObject({ quotePolicy: 'public', sensitive: true, cw: null });
  expect(publishInput({ ...shown, visibility: 'followers', hasWarning: true }, {})).toMatchObject({
    quotePolicy: 'nobody',
    sensitive: false,
    cw: 'Ending',
  });
});
