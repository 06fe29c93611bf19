export type RichTextNode = RichTextLeaf | RichTextElement;

export interface RichTextLeaf {
  text: string;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  strikethrough?: boolean;
  code?: boolean;
  kbd?: boolean;
  highlight?: boolean;
  color?: string;
  backgroundColor?: string;
}

export interface RichTextElement {
  type: string;
  children: RichTextNode[];
  align?: 'left' | 'center' | 'right' | 'justify';
  url?: string;
  caption?: RichTextNode[];
  summary?: string;
}

export const isLeaf = (node: RichTextNode): node is RichTextLeaf => 'text' in node;

/** The text of a node and of all that it holds. */
export const nodeString = (node: RichTextNode): string =>
  isLeaf(node) ? node.text : node.children.map(nodeString).join('');
