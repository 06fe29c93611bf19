import { inDraft } from '@/frame/write/inDraft';
import type { Tries } from '@/frame/write/makeOnce';
import { ownKey } from '@/platform/draftFiles';
import { readTextDraft, saveTextDraft, triesOfText } from './textDrafts';

interface OpenEditor {
  key: string;
  /** Takes out what has been sent under its key, be it by the editor that was here before. */
  remove: (sent: string) => void;
  /** The same page may be open twice: whoever comes back to the lower one goes on with what stood in the upper one. */
  show: (text: string) => void;
}

const openEditors = new Set<OpenEditor>();
const editorsOf = (key: string) => [...openEditors].filter((editor) => ownKey(editor.key) === ownKey(key));

/** Gives the way to close it, with the text that stands in it by then. */
export function openEditor(editor: OpenEditor) {
  openEditors.add(editor);
  return (text: string) => {
    openEditors.delete(editor);
    editorsOf(editor.key).forEach(({ show }) => show(text));
  };
}

/** Sends a text and takes it out of its draft. */
export const sendText = <Answer>(key: string, text: string, send: (tries: Tries) => Promise<Answer>) =>
  inDraft(key, async (own) => {
    const answer = await send(triesOfText(own));
    await removeSentText(own, text);
    return answer;
  });

/** A sent text must not come back, also when people left while it was on its way, or left and returned. */
export async function removeSentText(key: string, sent: string) {
  const editors = editorsOf(key);
  editors.forEach(({ remove }) => remove(sent));
  if (editors.length > 0) return;
  const draft = await readTextDraft(key).catch(() => null);
  if (draft) saveTextDraft(key, typedSince(sent, draft.text));
}

/** What was written into a text while it was being sent. One that was written anew stays whole. */
export function typedSince(sent: string, now: string) {
  let start = 0;
  while (start < sent.length && sent[start] === now[start]) start++;
  const rest = sent.slice(start);
  if (now.length < sent.length || !now.endsWith(rest)) return now;
  return now.slice(start, now.length - rest.length).trimStart();
}
