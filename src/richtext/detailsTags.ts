// Texts come from strangers. A pattern that looks for a closing sign from every opening one takes minutes on a long
// row of openings, so each function here looks for the closing sign once.

const DETAILS = /<details(?=[\s>])/i;
const SUMMARY = /<summary(?=[\s>])/i;

export const isDetails = (html: string) => DETAILS.test(html);

/** What a details block in raw HTML says, as plain text. */
export function readDetails(html: string) {
  const summary = findSummary(html);
  const body = summary ? html.slice(summary.end) : withoutOpening(html);
  return { summary: summary?.title.trim() ?? '', content: stripTags(body.replace(/<\/details>/i, '')).trim() };
}

/** The first summary element: where it stands and its title without tags. */
export function findSummary(html: string) {
  const tag = findTag(html, SUMMARY);
  if (!tag) return null;
  const closing = /<\/summary>/gi;
  closing.lastIndex = tag.end;
  const match = closing.exec(html);
  return match && { start: tag.start, end: closing.lastIndex, title: stripTags(html.slice(tag.end, match.index)) };
}

function withoutOpening(html: string) {
  const tag = findTag(html, DETAILS);
  return tag ? html.slice(0, tag.start) + html.slice(tag.end) : html;
}

function findTag(html: string, name: RegExp) {
  const start = html.search(name);
  const end = start < 0 ? 0 : html.indexOf('>', start) + 1;
  return end ? { start, end } : null;
}

function stripTags(html: string) {
  const end = html.lastIndexOf('>') + 1;
  return html.slice(0, end).replace(/<[^>]*>/g, '') + html.slice(end);
}
