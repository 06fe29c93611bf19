import { caretAt, splitAtSelection, type TextEdit } from './textEdit';

/**
 * Gives every selected line a prefix, or takes it away when all of them have one. A prefix of the same kind, which
 * `existing` finds at the start of a line, is replaced; those of other kinds stay behind the new one.
 */
export function prefixLines(prefix: (index: number) => string, existing: RegExp): TextEdit {
  return (before) => {
    const { head, selected, tail } = splitAtSelection(before);
    const start = head.lastIndexOf('\n') + 1;
    const restOfLine = tail.split('\n', 1)[0] ?? '';
    const lines = (head.slice(start) + selected + restOfLine).split('\n');
    const bare = lines.map((line) => line.replace(existing, ''));
    const isOn = lines.every((line) => existing.test(line));
    const changed = head.slice(0, start) + (isOn ? bare : bare.map((line, index) => prefix(index) + line)).join('\n');
    return { text: changed + tail.slice(restOfLine.length), selection: caretAt(changed.length) };
  };
}
