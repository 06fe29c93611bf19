import type { StatusAttachment } from '@/contract/status';

const KINDS = ['image', 'video', 'audio'] as const;
type MediaKind = (typeof KINDS)[number];

/** Other servers call many pictures documents: what says more is the type of the file. */
export function mediaKind({ type, mediaType }: Pick<StatusAttachment, 'type' | 'mediaType'>): MediaKind | undefined {
  const kind = mediaType ? mediaType.split('/')[0] : type.toLowerCase();
  return KINDS.find((one) => one === kind);
}
