import { mergedRow, replacementsIn, type Replacement } from './mergedRow';

/**
 * What somebody did to a text since they opened it, done to the text as it is by now, line by line. Of what both have
 * rewritten both versions stand. A fold counts as one line, and what it hides stays hidden.
 *
 *     opened  Bring: / tea / dice
 *     mine    Bring: / green tea / dice
 *     newest  Bring: / black tea / dice / maps
 *          →  Bring: / black tea / green tea / dice / maps
 */
export function mergedText(opened = '', now = '', newest = '') {
  const before = linesOf(opened);
  const theirs = replacementsIn(before, linesOf(newest));
  // What was sent and not answered may stand there already.
  const isThere = (mine: Replacement) => theirs.some((other) => isBeside(mine, other) && holds(other, mine));
  const own = replacementsIn(before, linesOf(now)).map((mine) => (isThere(mine) ? { ...mine, put: [] } : mine));
  const all = [...foldedLike(theirs, own), ...foldedLike(own, theirs)];
  // At one place, what goes on from the line above comes before new paragraphs.
  all.sort((one, other) => Number(isBlank(one.put[0])) - Number(isBlank(other.put[0])));
  return textOf(mergedRow(before, all)).replace(/^\n/, '');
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

const isBeside = (one: Replacement, other: Replacement) => one.start <= other.end && other.start <= one.end;
const holds = ({ put }: Replacement, other: Replacement) =>
  `\n${put.join('\n')}\n`.includes(`\n${other.put.join('\n')}\n`);

/** The changes of one person. Where the other has folded what they rewrote, their new words are folded too. */
function foldedLike(changes: Replacement[], others: Replacement[]) {
  const folds = others.filter(({ old, put }) => old.some(isOpen) && put.some(isFold));
  const isFolded = ({ start, end, put }: Replacement) =>
    put.some(isOpen) && folds.some((fold) => fold.start < end && start < fold.end);
  return changes.map((one) =>
    isFolded(one) ? { ...one, put: ['\n', `<details>\n\n${textOf(one.put).trim()}\n\n</details>`] } : one,
  );
}
