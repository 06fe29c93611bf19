type LineKind = 'blank' | 'fence' | 'indent' | 'list' | 'quote' | 'table' | 'details' | 'text';

const KINDS: [LineKind, RegExp][] = [
  ['blank', /^\s*$/],
  ['fence', /^(```|~~~)/],
  ['indent', /^[ \t]/],
  ['list', /^([-*+]|\d+[.)])\s/],
  ['quote', /^>/],
  ['table', /^\|/],
  ['details', /^<\/?(details|summary)(?!\w)/i],
];
const STANDS_ALONE: LineKind[] = ['blank', 'indent', 'details', 'fence'];
const STAYS_TOGETHER: LineKind[] = ['list', 'quote', 'table'];
const HARD_BREAK = /(\\| {2})\r?$/;
const STRAY_LESS_THAN = /<(?!\/?[a-z][\w-]*(\s[^<>]*)?\/?>)/gi;

/**
 * Typed text as the service keeps it, for the web site too: every line a paragraph of its own, and a "<" that starts
 * no tag written so that it never will.
 */
export function toWebMarkdown(text: string) {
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
    lines.push(inFence ? line : escapeLine(line));
    inFence = inFence !== (kind === 'fence');
    previous = kind;
    hardBreak = HARD_BREAK.test(line);
  }
  return lines.join('\n');
}

function startsParagraph(previous: LineKind, kind: LineKind) {
  if (STANDS_ALONE.includes(previous) || STANDS_ALONE.includes(kind)) return false;
  return previous !== kind || !STAYS_TOGETHER.includes(kind);
}

/** Between two backticks a "<" is code and stays. */
function escapeLine(line: string) {
  return line
    .split('`')
    .map((piece, index) => (index % 2 ? piece : piece.replace(STRAY_LESS_THAN, '&lt;')))
    .join('`');
}
