export type MarkdownInline =
  | { type: 'text' | 'code' | 'html'; text: string }
  | { type: 'strong' | 'emphasis' | 'strike'; children: MarkdownInline[] }
  | { type: 'link'; destination: string; children: MarkdownInline[] }
  | PictureNode;

export type MarkdownBlock =
  | { type: 'paragraph'; children: MarkdownInline[] }
  | { type: 'heading'; level: number; children: MarkdownInline[] }
  | { type: 'quote'; children: MarkdownBlock[] }
  /** `start` is null where the items have no numbers. */
  | { type: 'list'; start: number | null; isTight: boolean; items: MarkdownBlock[][] }
  | { type: 'table'; rows: MarkdownCell[][] }
  | { type: 'code' | 'html'; text: string }
  | { type: 'rule' }
  | PictureNode;

export interface PictureNode {
  type: 'picture';
  url: string;
  alt: string;
  /** Where a press on the picture leads. */
  destination?: string;
}

export interface MarkdownCell {
  /** Without its marks. */
  text: string;
  align: 'left' | 'center' | 'right';
  isHead: boolean;
  children: MarkdownBlock[];
}
