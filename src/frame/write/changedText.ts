import { changedList } from './changes';

/**
 * What somebody did to a text since they opened it, done to the text as it is by now, line by line. A fold is one piece:
 * of two versions both stand, and what it hides stays hidden.
 */
export const changedText = piecewise('\\n(?:[ \\t]*\\n)*', '\n\n');

/** The same for names in one field. */
export const changedNames = piecewise(' ?(?:[,，、;；\\n]\\s*|$)', ', ');

interface Piece {
  text: string;
  /** What stands between it and the one before. */
  joint: string;
}

function piecewise(joints: string, usualJoint: string) {
  const signs = new RegExp(`<details(?=[\\s>])|</details>|${joints}`, 'gi');
  return (opened = '', now = '', newest = '') => {
    const pieces = [opened, now, newest].map((text) => piecesOf(text, signs));
    const jointOf = new Map(pieces.flat().map(({ text, joint }) => [text, joint]));
    const [before, own, latest] = pieces.map((all) => all.map(({ text }) => text)) as [string[], string[], string[]];
    // With a sign before it a line keeps its indentation, which makes another list of it.
    const keyOf = (text: string) => `|${text}`;
    return changedList(before, foldedLike(latest, before, own), foldedLike(own, before, latest), keyOf)
      .map((text, index) => (index === 0 ? text : (jointOf.get(text) || usualJoint) + text))
      .join('');
  };
}

function piecesOf(whole: string, signs: RegExp): Piece[] {
  const pieces: Piece[] = [];
  let [start, depth, joint] = [0, 0, ''];
  const end = (at: number) => {
    const text = whole.slice(start, at);
    if (text.trim()) pieces.push({ text, joint });
  };
  for (const { 0: sign, index } of whole.matchAll(signs)) {
    if (/^<d/i.test(sign)) depth += 1;
    else if (sign.startsWith('</')) depth = Math.max(0, depth - 1);
    else if (depth === 0) {
      end(index);
      [start, joint] = [index + sign.length, sign];
    }
  }
  end(whole.length);
  return pieces;
}

/** Where one has folded what the other has written anew, the new words are folded too. */
function foldedLike(other: string[], before: string[], changed: string[]) {
  const isFold = (text: string) => /<details[\s>]/i.test(text);
  const folds = other.filter((text) => isFold(text) && !before.includes(text));
  const isFolded = (text: string) => folds.some((fold) => fold.includes(text)) && !other.includes(text);
  if (!before.some((text) => isFolded(text) && !changed.includes(text))) return changed;
  return changed.map((text) =>
    before.includes(text) || isFold(text) ? text : `<details>\n\n${text}\n\n</details>`,
  );
}
