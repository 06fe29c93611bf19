import { splitAtSelection, type TextEdit } from './textEdit';

/**
 * Puts markers around the selected text and leaves what is between them selected. Of several lines each gets its own
 * pair, since each becomes a paragraph. Blanks at the ends stay outside: "**red **" isn't bold.
 */
export function wrapSelection(opening: string, closing: string): TextEdit {
  return (before) => {
    const { head, selected, tail } = splitAtSelection(before);
    const words = selected.trim();
    if (words.includes('\n')) {
      const wrapped = selected.replace(/[^\s].*[^\s]|[^\s]/g, (line) => opening + line + closing);
      return { text: head + wrapped + tail, selection: { start: head.length, end: head.length + wrapped.length } };
    }
    const start = head.length + selected.indexOf(words) + opening.length;
    return {
      text: head + selected.replace(words, () => opening + words + closing) + tail,
      selection: { start, end: start + words.length },
    };
  };
}

const ADDRESS = 'https://';

/** Leaves the address selected, so that the one typed next takes its place. */
export function linkEdit(label: string): TextEdit {
  return (before) => {
    const { head, selected, tail } = splitAtSelection(before);
    const opening = `${head}[${selected || label}](`;
    return {
      text: `${opening}${ADDRESS})${tail}`,
      selection: { start: opening.length, end: opening.length + ADDRESS.length },
    };
  };
}
