import { triesOfDraft } from '@/frame/write/makeOnce';
import { readDraft, removeDraft, writeDraftTextSoon } from '@/platform/draftFiles';

export interface TextDraft {
  text: string;
  /** Milliseconds since 1970. */
  savedAt: number;
}

/** What somebody typed into an editor and hasn't sent; null when there is nothing, or nothing recent. */
export async function readTextDraft(key: string): Promise<TextDraft | null> {
  const draft = await readDraft<TextDraft>(fileOf(key));
  return typeof draft?.text === 'string' ? draft : null;
}

/** Keeps the text once the typing pauses. A blank one is forgotten at once. */
export function saveTextDraft(key: string, text: string) {
  if (!text.trim()) return clearTextDraft(key);
  writeDraftTextSoon(fileOf(key), () => JSON.stringify({ text, savedAt: Date.now() } satisfies TextDraft));
}

export function clearTextDraft(key: string) {
  // Without access to the files there is nothing to read either.
  removeDraft(fileOf(key)).catch(() => undefined);
}

/** What has been sent of a text and hasn't been answered goes with its draft. */
export const triesOfText = (key: string) => triesOfDraft(fileOf(key));

const fileOf = (key: string) => `text_draft_${key}`;
