type LineKind = 'blank' | 'fence' | 'indent' | 'list' | 'quote' | 'table' | 'details' | 'text';

const FENCE = /^(```|~~~)/;
const KINDS: [LineKind, RegExp][] = [
  ['blank', /^\s*$/],
  ['fence', FENCE],
  ['indent', /^[ \t]/],
  ['list', /^([-*+]|\d+[.)])\s/],
  ['quote', /^>/],
  ['table', /^\|/],
  ['details', /^<\/?(details|summary)(?!\w)/i],
];
const STANDS_ALONE: LineKind[] = ['blank', 'indent', 'details', 'fence'];
const STAYS_TOGETHER: LineKind[] = ['list', 'quote', 'table'];
const HARD_BREAK = /(\\| {2})\r?$/;
/** Or a backslash with the sign after it: "\<" starts no tag already, and before "&lt;" it would show as it stands. */
const STRAY_LESS_THAN = /\\[^]|<(?!\/?[a-z][\w-]*(\s[^<>]*)?\/?>)/gi;

/**
 * Typed text as the service keeps it, for the web site too: every line a paragraph of its own, and a "<" that starts
 * no tag written so that it never will. With the stored text that was opened for editing, one that nobody has changed
 * goes back byte for byte.
 */
export function toWebMarkdown(text: string, stored?: string) {
  if (stored !== undefined && text === fromWebMarkdown(stored)) return stored;
  const lines: string[] = [];
  let previous: LineKind = 'blank';
  let inFence = false;
  let hardBreak = false;
  for (const line of text
    .replace(/^([ \t]*\n)+/, '')
    .trimEnd()
    .split('\n')) {
    const kind = KINDS.find(([, pattern]) => pattern.test(line))?.[0] ?? 'text';
    if (!inFence && !hardBreak && startsParagraph(previous, kind)) lines.push('');
    lines.push(inFence ? line : outsideCode(line, escape));
    inFence = inFence !== (kind === 'fence');
    previous = kind;
    hardBreak = HARD_BREAK.test(line);
  }
  return lines.join('\n');
}

/** A stored text as it stands in the field when it is edited again: a "<" is a "<" there. */
export function fromWebMarkdown(stored: string) {
  let inFence = false;
  return stored
    .split('\n')
    .map((line) => {
      const shown = inFence ? line : outsideCode(line, unescape);
      inFence = inFence !== FENCE.test(line);
      return shown;
    })
    .join('\n');
}

function startsParagraph(previous: LineKind, kind: LineKind) {
  if (STANDS_ALONE.includes(previous) || STANDS_ALONE.includes(kind)) return false;
  return previous !== kind || !STAYS_TOGETHER.includes(kind);
}

/** Between two backticks a "<" is code and stays. */
const outsideCode = (line: string, change: (text: string) => string) =>
  line
    .split('`')
    .map((piece, index) => (index % 2 ? piece : change(piece)))
    .join('`');

const escape = (text: string) => text.replace(STRAY_LESS_THAN, (sign) => (sign === '<' ? '&lt;' : sign));

/** Leaves what would be sent as another text than the stored one, such as the name of a tag. */
function unescape(text: string) {
  const typed = text.replaceAll('&lt;', '<');
  return escape(typed) === escape(text) ? typed : text;
}
