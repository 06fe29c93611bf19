import { TRPCClientError } from '@trpc/client';
import { z } from 'zod';
import i18n from '@/i18n/i18n';
import { messageOf } from './messageOf';

beforeAll(() => i18n.changeLanguage('zh'));
afterAll(() => i18n.changeLanguage('en'));

const refusal = (message: string, code = 'BAD_REQUEST', httpStatus = 400) =>
  new TRPCClientError(message, { result: { error: { message, code: -32600, data: { code, httpStatus } } } });

test.each([
  [z.string().max(500), 'x'.repeat(501), '有一处文字过长，最多 500 个字符'],
  [z.array(z.string()).max(20), Array(21).fill(''), '数量过多，最多 20 项'],
  [z.url(), 'nonsense', '请输入有效的链接'],
  [z.int().max(10), 11, '有内容填写不正确，请检查后再试'],
  [z.string().min(1), '', '有内容填写不正确，请检查后再试'],
  [z.enum(['a', 'b']), 'c', '有内容填写不正确，请检查后再试'],
  [z.strictObject({}), { more: true }, '有内容填写不正确，请检查后再试'],
  [z.string().max(20, '收藏夹名字最大20字'), 'x'.repeat(21), '收藏夹名字最大20字'],
])('what the validator refuses is said in the language of the app (%#)', (schema, value, said) => {
  const { error } = schema.safeParse(value);
  expect(messageOf(refusal(error!.issues[0]!.message), i18n.t)).toBe(said);
  expect(messageOf(refusal(error!.message), i18n.t)).toBe(said);
});

test.each([
  ['a sentence of the service', refusal('This seat is taken.'), 'This seat is taken.'],
  ['another refusal', refusal('Invalid for you.', 'FORBIDDEN', 403), 'Invalid for you.'],
  ['a fault that it explains', refusal('Out to lunch', 'INTERNAL_SERVER_ERROR', 500), 'Out to lunch'],
  ['a lost connection', new TRPCClientError('请检查网络连接后重试'), '请检查网络连接后重试'],
  ['a refusal of the phone', Object.assign(new Error('ENOSPC'), { code: 'ERR_UNABLE_TO_SAVE' }), '出错了'],
  ['a refusal of its older modules', Object.assign(new Error('No Activity found'), { code: 'EUNSPECIFIED' }), '出错了'],
  ['words of a screen', '文件过大', '文件过大'],
  ['an error without words', new Error(''), '出错了'],
  ['nothing', undefined, '出错了'],
])('%s', (_name, error, said) => {
  expect(messageOf(error, i18n.t)).toBe(said);
});
