import type { Token } from 'markdown-it';
import { thinAccents } from '@/platform/thinAccents';
import { isPictureUrl } from '../isPictureUrl';
import { liftPictures } from './liftPictures';
import { markdownParser, type ReadingEnv } from './markdownParser';
import type { MarkdownBlock, MarkdownCell, MarkdownInline } from './markdownTree';

/** Markdown without details blocks and styled spans: see `splitDetails` and `styledSpansToLinks`. */
export function parseMarkdown(markdown: string, env: ReadingEnv = {}): MarkdownBlock[] {
  return nest(markdownParser.parse(thinAccents(markdown), { ...env })).flatMap(toBlocks);
}

interface Nested {
  token: Token;
  children: Nested[];
}

/** Deeper marks are dropped and their text kept: a phone can't draw texts within texts without end. */
const DEEPEST = 24;
const ALIGNMENTS = ['center', 'right'] as const;

/** The parser gives one row of opening and closing tokens. */
function nest(tokens: Token[]) {
  const root: Nested[] = [];
  const open = [root];
  for (const token of tokens) {
    const siblings = open.at(-1)!;
    const node = { token, children: token.children ? nest(token.children) : [] };
    if (token.nesting < 0) {
      open.pop();
    } else if (open.length > DEEPEST && token.nesting) {
      open.push(siblings);
    } else {
      siblings.push(node);
      if (token.nesting) open.push(node.children);
    }
  }
  return root;
}

function toBlocks({ token, children }: Nested): MarkdownBlock[] {
  switch (token.type) {
    case 'paragraph_open':
      return liftPictures(toLine(children), (line) => ({ type: 'paragraph', children: line }));
    case 'heading_open': {
      const level = Number(token.tag.slice(1));
      // A lone "#" is no heading of nothing.
      if (!token.hidden && !toLine(children).length) {
        return [{ type: 'paragraph', children: [{ type: 'text', text: token.markup }] }];
      }
      return liftPictures(toLine(children), (line) => ({ type: 'heading', level, children: line }));
    }
    case 'blockquote_open':
      return [{ type: 'quote', children: children.flatMap(toBlocks) }];
    case 'bullet_list_open':
    case 'ordered_list_open':
      return [
        {
          type: 'list',
          start: token.type === 'ordered_list_open' ? Number(token.attrGet('start') ?? 1) : null,
          isTight: children.every((item) => item.children.every((block) => !isLoose(block.token))),
          items: children.map((item) => item.children.flatMap(toBlocks)),
        },
      ];
    case 'table_open':
      return [{ type: 'table', rows: children.flatMap((part) => part.children.map(toRow)) }];
    case 'fence':
    case 'code_block':
      return [{ type: 'code', text: token.content.replace(/\n$/, '') }];
    case 'html_block':
      return [{ type: 'html', text: token.content.trimEnd() }];
    case 'hr':
      return [{ type: 'rule' }];
    default:
      return [];
  }
}

const isLoose = (token: Token) => token.type === 'paragraph_open' && !token.hidden;

/** Without the empty cells at its end, of which the parser adds as many as the widest row has. */
function toRow(row: Nested): MarkdownCell[] {
  const cells = row.children.map(({ token, children }): MarkdownCell => ({
    text: children.flatMap((line) => line.token.children ?? []).map(({ content }) => content).join(''),
    align: ALIGNMENTS.find((align) => String(token.attrGet('style')).endsWith(align)) ?? 'left',
    isHead: token.type === 'th_open',
    children: liftPictures(toLine(children), (line) => ({ type: 'paragraph', children: line })),
  }));
  return cells.slice(0, cells.findLastIndex((cell) => cell.children.length) + 1);
}

function toLine(nodes: Nested[]): MarkdownInline[] {
  return nodes.flatMap(({ token, children }) => (token.type === 'inline' ? children.flatMap(toInlines) : []));
}

function toInlines({ token, children }: Nested): MarkdownInline[] {
  const inner = () => children.flatMap(toInlines);
  switch (token.type) {
    case 'text':
      return token.content ? [{ type: 'text', text: token.content }] : [];
    case 'softbreak':
      return [{ type: 'text', text: ' ' }];
    case 'hardbreak':
      return [{ type: 'text', text: '\n' }];
    case 'code_inline':
      return [{ type: 'code', text: token.content }];
    case 'html_inline':
      return [{ type: 'html', text: token.content }];
    case 'strong_open':
      return [{ type: 'strong', children: inner() }];
    case 'em_open':
      return [{ type: 'emphasis', children: inner() }];
    case 's_open':
      return [{ type: 'strike', children: inner() }];
    case 'link_open':
      return [{ type: 'link', destination: String(token.attrGet('href') ?? ''), children: inner() }];
    case 'image': {
      const url = String(token.attrGet('src') ?? '');
      const alt = plainText(token.children ?? []);
      return [isPictureUrl(url) ? { type: 'picture', url, alt } : { type: 'text', text: alt }];
    }
    default:
      return [];
  }
}

/** A description has no marks to show. */
const plainText = (tokens: Token[]): string =>
  tokens.map(({ content, children }) => (children?.length ? plainText(children) : content)).join('');
