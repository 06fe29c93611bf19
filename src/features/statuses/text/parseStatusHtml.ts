import { decodeEntities } from '../decodeEntities';
import type { StatusLink, StatusNode } from './StatusNode';

/**
 * The paragraphs of a post from another server. Of its HTML only paragraphs, lines and links count; no tag, style or
 * script of a stranger is obeyed. One pass, however long and broken the text is.
 */
export function parseStatusHtml(html: string): StatusNode[][] {
  const paragraphs: StatusNode[][] = [];
  let nodes: StatusNode[] = [];
  let text = '';
  let link: Omit<StatusLink, 'text'> | undefined;
  let isInEllipsis = false;

  function endText() {
    if (text) nodes.push({ kind: 'text', text: decodeEntities(text) });
    text = '';
  }
  function endLink() {
    const label = decodeEntities(text).trim();
    if (link && label) nodes.push({ ...link, role: label.startsWith('#') ? 'hashtag' : roleOf(link, label), text: label });
    text = '';
    link = undefined;
  }
  function endParagraph() {
    // A link that was never closed is none.
    link = undefined;
    isInEllipsis = false;
    endText();
    const trimmed = trim(nodes);
    if (trimmed.length) paragraphs.push(trimmed);
    nodes = [];
  }

  for (const { before, name, closes, tag, skipSpan } of tagsOf(html)) {
    text += before;
    if (name === 'p') {
      endParagraph();
    } else if (name === 'br') {
      text += '\n';
    } else if (LINES.has(name)) {
      // Two entries of a list would read as one word.
      if (text ? !text.endsWith('\n') : nodes.length) text += '\n';
    } else if (name === 'a' && !closes && !link) {
      endText();
      link = linkOf(tag);
    } else if (name === 'a' && closes && link) {
      endLink();
    } else if (name === 'span' && closes && isInEllipsis) {
      isInEllipsis = false;
      text += '…';
    } else if (name === 'span' && !closes) {
      const look = attributeOf(tag, 'class');
      if (look.includes('invisible')) skipSpan();
      else if (look.includes('ellipsis')) isInEllipsis = true;
    }
  }
  endParagraph();
  return paragraphs;
}

/** What begins and ends on a line of its own. */
const LINES = new Set(['ul', 'ol', 'li', 'blockquote', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6']);

export function htmlToPlainText(html: string): string {
  return parseStatusHtml(html)
    .map((nodes) => nodes.map(({ text }) => text).join(''))
    .join('\n\n');
}

/** The tags of a text, each with what stands before it, and the rest of the text as if before a last one. */
function* tagsOf(html: string) {
  let done = 0;
  let hasSpanEnd = true;
  /** On to the end of a span. Once none is found no other is looked for: each time that would take the whole rest. */
  const skipSpan = () => {
    const distance = hasSpanEnd ? html.slice(done).search(/<\/span>/i) : -1;
    if (distance < 0) hasSpanEnd = false;
    else done += distance;
  };
  while (done < html.length) {
    const start = html.indexOf('<', done);
    const end = start < 0 ? -1 : html.indexOf('>', start);
    if (end < 0) break;
    const before = html.slice(done, start);
    const tag = html.slice(start, end + 1);
    const [, slash, name = ''] = /^<(\/?)([a-z][^\s/>]*)/.exec(tag.toLowerCase()) ?? [];
    done = end + 1;
    yield { before, tag, name, closes: !!slash, skipSpan };
  }
  yield { before: html.slice(done), tag: '', name: '', closes: false, skipSpan };
}

function attributeOf(tag: string, name: string) {
  const [, double, single] = new RegExp(`\\s${name}\\s*=\\s*(?:"([^"]*)"|'([^']*)')`, 'i').exec(tag) ?? [];
  return double ?? single ?? '';
}

function linkOf(tag: string) {
  const look = attributeOf(tag, 'class');
  const isHashtag = look.includes('hashtag') || attributeOf(tag, 'rel').split(/\s+/).includes('tag');
  const role = isHashtag ? 'hashtag' : look.includes('mention') ? 'mention' : 'url';
  return { kind: 'link', role, href: decodeEntities(attributeOf(tag, 'href')) } as const;
}

const roleOf = ({ role }: Pick<StatusLink, 'role'>, label: string) =>
  role === 'url' && label.startsWith('@') ? 'mention' : role;

/** Without the blanks around a paragraph. */
function trim(nodes: StatusNode[]) {
  const [first, last] = [nodes[0], nodes.at(-1)];
  return nodes
    .map((node) => {
      if (node.kind === 'link') return node;
      const text = node === first ? node.text.trimStart() : node.text;
      return { ...node, text: node === last ? text.trimEnd() : text };
    })
    .filter(({ text }) => text);
}
