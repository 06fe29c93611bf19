import { readDraft, removeRaw, writeRawSoon } from '@/platform/draftFiles';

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
  writeRawSoon(fileOf(key), () => JSON.stringify({ text, savedAt: Date.now() } satisfies TextDraft));
}

export function clearTextDraft(key: string) {
  // Without access to the files there is nothing to read either.
  removeRaw(fileOf(key)).catch(() => undefined);
}

const fileOf = (key: string) => `text_draft_${key}`;
