import { editsOf, mergedRow, type Edit } from './mergedRow';

/**
 * What somebody did to a text since they opened it, done to the text as it is by now, line by line. Of what both have
 * rewritten both versions stand. A fold counts as one line, and what it hides stays hidden.
 */
export function mergedText(opened = '', now = '', newest = '') {
  const before = linesOf(opened);
  const theirs = editsOf(before, linesOf(newest));
  // What was sent and not answered may stand there already.
  const isThere = (edit: Edit) => theirs.some((other) => isBeside(edit, other) && holds(other, edit));
  const own = editsOf(before, linesOf(now)).map((edit) => (isThere(edit) ? { ...edit, put: [] } : edit));
  const edits = [...foldedLike(own, theirs), ...foldedLike(theirs, own)];
  // At one place, what goes on from the line above comes before new paragraphs.
  edits.sort((one, other) => Number(isBlank(one.put[0])) - Number(isBlank(other.put[0])));
  return textOf(mergedRow(before, edits)).replace(/^\n/, '');
}

/** A blank line belongs to what is below it, and the first paragraph has one too, so that paragraphs come and go whole. */
function linesOf(text: string) {
  const lines: string[] = [];
  let depth = 0;
  for (const line of text.trim() ? `\n${text.trimEnd()}`.split(/\r?\n/) : []) {
    lines.push(depth > 0 ? `${lines.pop()}\n${line}` : line);
    depth = Math.max(0, depth + line.split(/<details\b/i).length - line.split(/<\/details>/i).length);
  }
  let below = '';
  const upwards = lines.reverse().map((line) => (line.trim() ? (below = line) : `\n${below}`));
  return upwards.reverse();
}

const textOf = (lines: string[]) => lines.map((line) => (isBlank(line) ? '' : line)).join('\n');
const isBlank = (line = '') => line.startsWith('\n');
const isFold = (line: string) => /<details\b/i.test(line);
const isOpen = (line: string) => !isBlank(line) && !isFold(line);

const isBeside = (one: Edit, other: Edit) => one.start <= other.end && other.start <= one.end;
const holds = ({ put }: Edit, other: Edit) =>
  `\n${put.join('\n')}\n`.includes(`\n${other.put.join('\n')}\n`);

/** Where one has folded what the other has rewritten, the new words are folded too. */
function foldedLike(others: Edit[], edits: Edit[]) {
  const folds = others.filter(({ old, put }) => old.some(isOpen) && put.some(isFold));
  const isFolded = ({ start, end, put }: Edit) =>
    put.some(isOpen) && folds.some((fold) => fold.start < end && start < fold.end);
  return edits.map((edit) =>
    isFolded(edit) ? { ...edit, put: ['\n', `<details>\n\n${textOf(edit.put).trim()}\n\n</details>`] } : edit,
  );
}
