import type { RichTextElement, RichTextLeaf, RichTextNode } from './richTextNode';

const ALIGNMENTS = ['left', 'center', 'right', 'justify'] as const;
const FLAGS = ['bold', 'italic', 'underline', 'strikethrough', 'code', 'kbd', 'highlight'] as const;

/** Far beyond any review that was ever written with the old editor. */
const MOST_NODES = 5000;
const DEEPEST = 24;

/** The service keeps old documents as they were stored, in any shape: what is no node is left out. */
export function readRichText(stored: unknown) {
  let nodesLeft = MOST_NODES;
  const readNodes = (value: unknown, depth: number): RichTextNode[] => {
    if (!Array.isArray(value) || depth > DEEPEST) return [];
    const nodes: RichTextNode[] = [];
    for (const item of value) {
      if (nodesLeft <= 0) break;
      nodesLeft -= 1;
      if (isRecord(item))
        nodes.push(typeof item.text === 'string' ? readLeaf(item) : readElement(item, depth + 1));
    }
    return nodes;
  };
  const readElement = (item: Stored, depth: number): RichTextElement => ({
    type: text(item.type) || 'p',
    children: readNodes(item.children, depth),
    align: ALIGNMENTS.find((align) => align === item.align),
    url: text(item.url),
    caption: readNodes(item.caption, depth),
    summary: text(item.summary),
  });
  return readNodes(stored, 0);
}

type Stored = Record<string, unknown>;

const isRecord = (value: unknown): value is Stored => typeof value === 'object' && value !== null;
const text = (value: unknown) => (typeof value === 'string' ? value : undefined);

function readLeaf(item: Stored): RichTextLeaf {
  const marks = Object.fromEntries(FLAGS.map((flag) => [flag, !!item[flag]]));
  return {
    ...marks,
    text: clean(String(item.text)),
    color: text(item.color),
    backgroundColor: text(item.backgroundColor),
  };
}

/** The old editor left invisible characters and line breaks around its texts. */
function clean(stored: string) {
  const visible = stored.replace(/\ufeff/g, '');
  let end = visible.length;
  while (visible[end - 1] === '\n') end -= 1;
  return visible.slice(0, end).replace(/^\n+/, '');
}
