/**
 * What is drawn of a text at once: some 30,000 characters written by hand, and far less of a text that is nothing but
 * marks or pictures, since lines and marks are views of their own and pictures have to be loaded.
 */
export const PORTION = 60_000;
const LINE = 40;
const MARK = 20;
const PICTURE = 1500;
const SHORT_LINE = /.{1,2000}/gsu;

export const effortOf = (markdown: string) =>
  markdown.length +
  LINE * count(markdown, /\n/g) +
  MARK * count(markdown, /[*_~`[<>|&:]/g) +
  PICTURE * count(markdown, /!\[/g);

const count = (text: string, sign: RegExp) => text.match(sign)?.length ?? 0;

/** Cuts a text into pieces that can be read and drawn one by one: where a block begins if possible, else anywhere. */
export function splitLongText(markdown: string) {
  if (effortOf(markdown) <= PORTION) return [markdown];
  const pieces: string[] = [];
  let piece: string[] = [];
  let effort = 0;
  let inFence = false;
  const endPiece = () => {
    if (piece.length) pieces.push(piece.join('\n'));
    piece = [];
    effort = 0;
  };
  for (const line of markdown.split('\n').flatMap(cutLine)) {
    const startsBlock = !inFence && piece.at(-1)?.trim() === '' && /^\S/.test(line);
    if (effort > (startsBlock ? PORTION / 2 : PORTION)) endPiece();
    piece.push(line);
    effort += effortOf(line) + LINE;
    if (/^(```|~~~)/.test(line)) inFence = !inFence;
  }
  endPiece();
  return pieces;
}

const cutLine = (line: string) => (effortOf(line) > PORTION ? line.match(SHORT_LINE)! : line);
