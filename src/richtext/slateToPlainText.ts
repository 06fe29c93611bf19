import { readRichText } from './legacy/readRichText';
import { nodeString } from './legacy/richTextNode';

/** An old rich-text document as one line. */
export const slateToPlainText = (nodes: unknown[]) =>
  readRichText(nodes).map(nodeString).join(' ').replace(/\s+/g, ' ').trim();
