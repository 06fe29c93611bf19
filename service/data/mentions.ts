import { MENTION_PREFIX } from '@/richtext/mentionMarkdown';

const MENTION = new RegExp(`\\]\\(${MENTION_PREFIX}([^)]+)\\)`, 'g');

/** The ids of whoever a Markdown text mentions. */
export const mentionedIn = (markdown: string) => [...markdown.matchAll(MENTION)].map(([, id]) => id!);
