import { splitAtSelection, type TextEdit } from './textEdit';

/**
 * Puts markers around the selected text, or around the placeholder, and leaves what is between them selected. Of several
 * lines each gets its own pair, since each becomes a paragraph.
 */
export function wrapSelection(opening: string, closing: string, placeholder = ''): TextEdit {
  return (before) => {
    const { head, selected, tail } = splitAtSelection(before);
    if (selected.includes('\n')) {
      const wrapped = selected.replace(/[^\s].*[^\s]|[^\s]/g, (line) => opening + line + closing);
      return { text: head + wrapped + tail, selection: { start: head.length, end: head.length + wrapped.length } };
    }
    const inner = selected || placeholder;
    const start = head.length + opening.length;
    return {
      text: head + opening + inner + closing + tail,
      selection: { start, end: start + inner.length },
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
