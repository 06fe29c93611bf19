import { lookupPath, tagPath } from '../statusPaths';
import { HASHTAG_RE, PROTECTED_RE, REMOTE_MENTION_RE } from './tokens';

const ESCAPABLE_HASHTAG_RE = new RegExp(String.raw`\\?(?:${HASHTAG_RE.source})`, 'gu');

/**
 * Markdown as posts are written: with hashtags, with people on other servers, and with lines that end where they were
 * ended. Code, links and addresses stay as they are.
 */
export function prepareStatusMarkdown(markdown: string): string {
  return markdown
    .split(PROTECTED_RE)
    .map((piece, index) => (index % 2 ? piece : prepareOpenText(piece)))
    .join('');
}

const prepareOpenText = (text: string) =>
  text
    .replace(REMOTE_MENTION_RE, (mention, handle: string) => `[${mention}](${lookupPath(handle)})`)
    .replace(/(?<=[^\n ])\n(?=[^\n])/g, '  \n')
    .replace(ESCAPABLE_HASHTAG_RE, (written) => {
      const hashtag = written.replace('\\', '');
      return `[${hashtag}](${tagPath(hashtag)})`;
    });
