import type { StatusAccount } from '@/contract/status';
import { mentionMarkdown } from '@/richtext/mentionMarkdown';
import { accountHandle, accountName } from '../statusFacts';

/** Posts are kept as Markdown, in which a line goes on unless two spaces end it. */
export function textToMarkdown(text: string): string {
  const lines = text.split('\n');
  return lines
    .map((line, index) => (line.trim() && lines[index + 1]?.trim() ? `${line}  ` : line))
    .join('\n')
    .trimEnd();
}

/** Some apps write "\#" for every "#". Only where a line would become a heading without it does the backslash stay. */
export const markdownToText = (markdown: string) =>
  markdown.replace(/ {2}\n/g, '\n').replace(/(?<!^ {0,3})\\#|\\#(?!#{0,5}(\s|$))/gm, '#');

/** What a post to somebody begins with. Other servers know people by their handles. */
export function mentionText(account: Pick<StatusAccount, 'id' | 'username' | 'displayName' | 'domain'>): string {
  if (account.domain) return `${accountHandle(account)} `;
  return mentionMarkdown({ _id: account.id, nickName: accountName(account) });
}
