import { isDetails } from '../detailsTags';
import type { MarkdownInline, PictureNode } from './markdownTree';

type Lifted = PictureNode | { type: 'html'; text: string };

/** Pictures and folding blocks don't fit into a line of text: each stands between what comes before and after it. */
export function liftPictures<Piece>(
  line: MarkdownInline[],
  wrap: (line: MarkdownInline[]) => Piece,
): (Piece | Lifted)[] {
  const pieces: (Piece | Lifted)[] = [];
  let run: MarkdownInline[] = [];
  const endRun = () => {
    if (!run.every(isBlank)) pieces.push(wrap(run));
    run = [];
  };
  for (const node of line) {
    const parts = 'children' in node ? liftPictures(node.children, (children) => ({ ...node, children })) : [node];
    for (const part of parts) {
      if (!isLifted(part)) {
        // The line break after a picture is none any more.
        if (run.length || !pieces.length || !isBlank(part)) run.push(part);
        continue;
      }
      endRun();
      const link = node.type === 'link' && part.type === 'picture' ? { destination: node.destination } : undefined;
      pieces.push({ ...part, ...link });
    }
  }
  endRun();
  return pieces;
}

const isBlank = (node: MarkdownInline) => node.type === 'text' && !node.text.trim();

function isLifted(node: MarkdownInline): node is Lifted {
  return node.type === 'picture' || (node.type === 'html' && isDetails(node.text));
}
