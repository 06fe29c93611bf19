import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { inDraft } from '@/frame/write/inDraft';
import { readDraft, removeDraft, writeDraftTextSoon } from '@/platform/draftFiles';
import type { ComposerValues } from './composerValues';

export interface ComposerDraft {
  /** Of a post that stands already only what its author was changing: the rest may have changed since. */
  values: Partial<ComposerValues>;
  savedAt: number;
}

/** Each occasion to write has a draft of its own: an answer to one post, a new one with some hashtag. */
export const composerDraftKey = (occasion: object) =>
  `post_${bytesToHex(sha256(utf8ToBytes(JSON.stringify(occasion)))).slice(0, 32)}`;

export const readComposerDraft = (key: string) => inDraft(key, readDraft<ComposerDraft>);

export const saveComposerDraft = (key: string, values: ComposerDraft['values']) =>
  writeDraftTextSoon(key, () => JSON.stringify({ values, savedAt: Date.now() } satisfies ComposerDraft));

export const clearComposerDraft = (key: string) => removeDraft(key).catch(() => undefined);
