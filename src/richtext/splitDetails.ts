import { findSummary } from './detailsTags';

export type MarkdownSegment =
  | { type: 'markdown'; content: string }
  /** A block that folds. Its content is a text of the same kind, with blocks of its own perhaps. */
  | { type: 'details'; summary: string; content: string };

const TAG = /<details(?=[\s>])|<\/details>/gi;

/** Takes the outermost details blocks out of a text. What was never closed stays as it was written. */
export function splitDetails(markdown: string): MarkdownSegment[] {
  const segments: MarkdownSegment[] = [];
  const addMarkdown = (content: string) => {
    if (/\S/.test(content)) segments.push({ type: 'markdown', content });
  };
  let done = 0;
  let depth = 0;
  let opening = { start: 0, end: 0 };
  for (const tag of tagsOf(markdown)) {
    if (!tag.closes) {
      if (!depth) opening = tag;
      depth += 1;
    } else if (depth) {
      depth -= 1;
      if (depth) continue;
      addMarkdown(markdown.slice(done, opening.start));
      segments.push(
        toDetailsSegment(markdown.slice(opening.start, opening.end), markdown.slice(opening.end, tag.start)),
      );
      done = tag.end;
    }
  }
  addMarkdown(markdown.slice(done));
  return segments;
}

function* tagsOf(markdown: string) {
  const tags = new RegExp(TAG);
  for (let match = tags.exec(markdown); match; match = tags.exec(markdown)) {
    const end = markdown.indexOf('>', match.index) + 1;
    if (!end) return;
    tags.lastIndex = end;
    yield { start: match.index, end, closes: match[0].startsWith('</') };
  }
}

function toDetailsSegment(openingTag: string, inner: string): MarkdownSegment {
  const summary = findSummary(inner);
  const nested = inner.search(TAG);
  if (summary && (nested < 0 || summary.start < nested)) {
    return {
      type: 'details',
      summary: summary.title.replace(/\s+/g, ' ').trim(),
      content: inner.slice(summary.end),
    };
  }
  return { type: 'details', summary: /\ssummary="([^"]*)"/i.exec(openingTag)?.[1] ?? '', content: inner };
}
