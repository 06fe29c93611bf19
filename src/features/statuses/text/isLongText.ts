import type { StatusView } from '@/contract/status';
import { htmlToPlainText } from './parseStatusHtml';

/** Whether folding a post would hide any of it. What counts is read: no address behind a link, no mark. */
export function isLongText({ content, contentType }: Pick<StatusView, 'content' | 'contentType'>) {
  const text = content ?? '';
  const read = contentType === 'html' ? htmlToPlainText(text) : text.replace(/\]\([^()\s]*\)|\\(?=[^\w\s])/g, '');
  return read.length > 1000 || read.trim().split(/\n\s*/, 21).length > 20;
}
