import type { StatusAttachment } from '@/contract/status';
import type { PickedFile } from '@/platform/PickedFile';

export type AttachmentType = 'Image' | 'Video' | 'Audio';

/** A file that has been uploaded for a post. */
export interface MediaDraft {
  type: AttachmentType;
  url: string;
  mediaType?: string;
  /** What it shows, for those who can't see it. */
  name: string;
}

export const MEDIA_LIMIT = 4;

export function mediaKindOf(mimeType = ''): AttachmentType | undefined {
  const kinds = { 'image/': 'Image', 'video/': 'Video', 'audio/': 'Audio' } as const;
  return Object.entries(kinds).find(([start]) => mimeType.startsWith(start))?.[1];
}

/** Up to four pictures, or one film, or one recording. */
export const hasRoom = (taken: readonly AttachmentType[]) =>
  taken.length < MEDIA_LIMIT && taken.every((kind) => kind === 'Image');

/** Which of the picked files may join what a post has, uploads under way included. */
export function fitting<File extends Pick<PickedFile, 'mimeType'>>(
  taken: readonly AttachmentType[],
  picked: File[],
): File[] {
  if (!hasRoom(taken)) return [];
  const kindOf = ({ mimeType }: File) => mediaKindOf(mimeType);
  const single = picked.find((file) => kindOf(file) === 'Video' || kindOf(file) === 'Audio');
  if (single) return taken.length ? [] : [single];
  return picked.filter((file) => kindOf(file) === 'Image').slice(0, MEDIA_LIMIT - taken.length);
}

export const toMediaDrafts = (attachments: readonly StatusAttachment[]): MediaDraft[] =>
  attachments.map(({ type, url, mediaType, name = '' }) => ({
    type: type === 'Document' ? (mediaKindOf(mediaType) ?? 'Image') : type,
    url,
    mediaType,
    name,
  }));

export const toAttachments = (media: readonly MediaDraft[]): StatusAttachment[] =>
  media.map(({ name, ...file }) => ({ ...file, name: name.trim() || undefined }));
