import type { TextStyle } from 'react-native';

/** Marks a link that leads nowhere: the rest of its address is the look of its text. */
export const STYLE_PREFIX = 'style:';

const OPENING = /<span style="([^"]*)">/gi;

/** Markdown knows no styled text. Written as links, the spans keep their place in it. */
export function styledSpansToLinks(markdown: string) {
  const opening = new RegExp(OPENING);
  const closing = /<\/span>/gi;
  let result = '';
  let done = 0;
  for (let match = opening.exec(markdown); match; match = opening.exec(markdown)) {
    closing.lastIndex = opening.lastIndex;
    const end = closing.exec(markdown);
    if (!end) break;
    result += markdown.slice(done, match.index) + toLink(markdown.slice(opening.lastIndex, end.index), match[1]!);
    done = opening.lastIndex = closing.lastIndex;
  }
  return result + markdown.slice(done);
}

function toLink(text: string, declarations: string) {
  if (/[[\]]/.test(text)) return text;
  return `[${text.replace(/\n/g, ' ')}](${STYLE_PREFIX}${attempt(encodeURIComponent, declarations)})`;
}

/** The look that a style link stands for: colours, underline and strike-through, and nothing else. */
export function parseSpanStyle(destination: string): TextStyle {
  const colors: { color?: string; backgroundColor?: string } = {};
  const lines: string[] = [];
  for (const declaration of attempt(decodeURIComponent, destination.slice(STYLE_PREFIX.length)).split(';')) {
    const [property = '', value = ''] = declaration.split(':').map((piece) => piece.trim());
    if (!value) continue;
    if (/^color$/i.test(property)) colors.color = value;
    if (/^background-color$/i.test(property)) colors.backgroundColor = value;
    if (/^text-decoration$/i.test(property)) lines.push(value);
  }
  return {
    ...colors,
    textDecorationLine: textDecorationLine(lines.includes('underline'), lines.includes('line-through')),
  };
}

/** Both lines are one value: of two values the later would win. */
export function textDecorationLine(underline: boolean, lineThrough: boolean) {
  if (underline && lineThrough) return 'underline line-through';
  if (underline) return 'underline';
  return lineThrough ? 'line-through' : undefined;
}

/** Both conversions throw on text that is half a character. */
function attempt(convert: (text: string) => string, text: string) {
  try {
    return convert(text);
  } catch {
    return '';
  }
}
