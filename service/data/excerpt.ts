const LENGTH = 100;

/** How a Markdown text begins, without its markup. */
export function excerpt(markdown: string): string {
  const text = markdown
    // What its writer has folded away stays so.
    .replace(/<details[^]*?(<\/details>|$)/g, '')
    .replace(/<[^>]*>|!\[[^\]]*\]\([^)]*\)|\*\*|`|^(#+|>|[-*]|\d+\.) /gm, '')
    .replace(/\[([^\]]*)\]\(mention:[^)]*\)/g, '@$1')
    .replace(/\[([^\]]*)\]\([^)]*\)/g, '$1')
    .replace(/\s+/g, ' ');
  return [...text.trim()].slice(0, LENGTH).join('');
}
