import { WORD_AFTER_ADDRESS } from '@/richtext/wordAfterAddress';
import type { StatusNode } from './StatusNode';

/** Letters in any script, and no number, entity or part of an address. */
const HASHTAG = String.raw`(?<![\p{L}\p{N}_/&#])#(?=[\p{N}_]*\p{L})[\p{L}\p{N}_]+`;
const HOST = String.raw`[a-zA-Z\d-]+(?:\.[a-zA-Z\d-]+)+`;
const IN_URL = String.raw`(?!${WORD_AFTER_ADDRESS.source})[^\s<>()[\]"'${'`'}]`;
const URL = String.raw`https?:\/\/(?:${IN_URL})*(?![.,!?;:])${IN_URL}`;

export const HASHTAG_RE = new RegExp(HASHTAG, 'gu');
/** An address without the full stop after it, a mention with or without a server, or a hashtag. */
export const TOKEN_RE = new RegExp(
  String.raw`(${URL}|(?<![\w@])@[\w.-]+(?:@${HOST})?(?![\w@-])|${HASHTAG})`,
  'gu',
);
export const REMOTE_MENTION_RE = new RegExp(String.raw`(?<![\w@[])@([\w.-]+@${HOST})(?![\w@-])`, 'g');
/** What Markdown must keep as it is: code, links, addresses. Lengths end somewhere, so that no text takes for ever. */
export const PROTECTED_RE = new RegExp(
  String.raw`(${'```'}[^]*?${'```'}|${'`'}[^${'`'}\n]*${'`'}|\[[^[\]\n]*\]\([^)\n]{0,2000}\)|<https?:\/\/[^<>\s]+>|https?:\/\/(?:${IN_URL})+)`,
  'u',
);

/** The text of a post that was written without marks. */
export function splitTokens(text: string): StatusNode[] {
  return text
    .split(TOKEN_RE)
    .map((piece, index): StatusNode => {
      if (index % 2 === 0) return { kind: 'text', text: piece };
      if (piece.startsWith('@')) return { kind: 'link', role: 'mention', text: piece, href: '' };
      if (piece.startsWith('#')) return { kind: 'link', role: 'hashtag', text: piece, href: '' };
      return { kind: 'link', role: 'url', text: piece, href: piece };
    })
    .filter((node) => node.text);
}
