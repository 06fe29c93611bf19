import { mentionMarkdown } from '../mentionMarkdown';
import { caretAt, splitAtSelection, type TextEdit, type TextSelection } from './textEdit';

/** An "@" and the beginning of a name, right before the caret. */
export interface MentionQuery {
  /** Where the "@" stands. */
  start: number;
  query: string;
}

const ACTIVE_MENTION = /(?:^|[\s(（])@([^\s@[\]()]{0,30})$/;

export function activeMention(text: string, selection: TextSelection): MentionQuery | null {
  if (selection.start !== selection.end) return null;
  const caret = Math.min(selection.end, text.length);
  const query = ACTIVE_MENTION.exec(text.slice(0, caret))?.[1];
  return query === undefined ? null : { start: caret - query.length - 1, query };
}

/** Writes an "@" where it opens a mention. */
export const startMention: TextEdit = (before) => {
  const { head, tail } = splitAtSelection(before);
  const start = /\S$/.test(head) ? `${head} @` : `${head}@`;
  return { text: start + tail, selection: caretAt(start.length) };
};

export function insertMention({ start }: MentionQuery, user: { _id: string; nickName: string }): TextEdit {
  return (before) => {
    const written = before.text.slice(0, start) + mentionMarkdown(user);
    return { text: written + splitAtSelection(before).tail, selection: caretAt(written.length) };
  };
}
