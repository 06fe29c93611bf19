import { markdownParser } from '@/richtext/markdown/markdownParser';

/** Turns `&lt;` and `&#x1f600;` into what they stand for, once. What stands for nothing stays as it is written. */
export const decodeEntities = (text: string) => text.replace(/&#?\w+;/g, markdownParser.utils.unescapeAll);
