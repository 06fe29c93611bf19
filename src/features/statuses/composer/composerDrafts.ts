import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { inOrderFor } from '@/frame/api/inOrderFor';
import { readDraft, removeRaw, writeRaw, writeRawSoon } from '@/platform/draftFiles';
import type { ComposerValues } from './composerValues';

export interface ComposerDraft {
  values: ComposerValues;
  savedAt: number;
  /** When it was first sent, if no answer has come. People may have closed the app while they waited. */
  triedAt?: number;
}

/** Each occasion to write has a draft of its own: an answer to one post, a new one with some hashtag. */
export const composerDraftKey = (occasion: object) =>
  `post_${bytesToHex(sha256(utf8ToBytes(JSON.stringify(occasion)))).slice(0, 32)}`;

/** Waits while the draft is being sent: it is needed again only if that fails. */
export const readComposerDraft = (key: string) => inOrderFor(key, () => readDraft<ComposerDraft>(key));

export const saveComposerDraft = (key: string, values: ComposerValues) =>
  writeRawSoon(key, () => draftText({ values }));

/** Without room on the device it goes out all the same. */
export const markComposerDraftTried = (key: string, values: ComposerValues, triedAt: number) =>
  writeRaw(key, draftText({ values, triedAt })).catch(() => undefined);

export const clearComposerDraft = (key: string) => removeRaw(key).catch(() => undefined);

const draftText = (draft: Omit<ComposerDraft, 'savedAt'>) =>
  JSON.stringify({ ...draft, savedAt: Date.now() } satisfies ComposerDraft);
