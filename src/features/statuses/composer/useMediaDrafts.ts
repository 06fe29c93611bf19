import { useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { toast } from 'sonner-native';
import { useUpload } from '@/frame/upload/useUpload';
import type { PickedFile } from '@/platform/PickedFile';
import { pickDocuments } from '@/platform/pickDocuments';
import { pickMedia } from '@/platform/pickMedia';
import { fitting, hasRoom, MEDIA_LIMIT, mediaKindOf, type MediaDraft, type AttachmentType } from './mediaDrafts';

// Android knows "wav" files by the older of their two names.
const AUDIO_TYPES = ['audio/mpeg', 'audio/ogg', 'audio/wav', 'audio/x-wav', 'audio/mp4'];

/** Picks files for a post and uploads them right away. Those picked together join it together, in their order. */
export function useMediaDrafts(media: readonly MediaDraft[], join: (added: MediaDraft[]) => void) {
  const { t } = useTranslation('social');
  const { fromPicker, upload } = useUpload();
  const [pending, setPending] = useState<AttachmentType[]>([]);
  const taken = [...media.map(({ type }) => type), ...pending];
  // A picker stays open for long, and uploads may end or pictures be removed meanwhile.
  const latest = useRef({ taken, join });
  useLayoutEffect(() => {
    latest.current = { taken, join };
  });

  const tellOfFailure = () => void toast.error(t('status.media.uploadFailed'));

  async function attach(picked: PickedFile[]) {
    const files = fitting(latest.current.taken, picked);
    if (files.length < picked.length) toast.error(t('status.media.tooMany', { count: MEDIA_LIMIT }));
    if (!files.length) return;
    setPending((before) => [...before, ...files.map(kindOf)]);
    const uploads = await Promise.allSettled(files.map((file) => upload(file)));
    if (uploads.some(({ status }) => status === 'rejected')) tellOfFailure();
    setPending((before) => before.slice(files.length));
    const added = files.flatMap((file, index) => {
      const done = uploads[index];
      if (done?.status !== 'fulfilled') return [];
      return { type: kindOf(file), url: done.value.url, mediaType: file.mimeType, name: '' };
    });
    latest.current.join(added);
  }

  const attachFrom = (picking: Promise<PickedFile[]>) => void fromPicker(picking).then(attach).catch(tellOfFailure);

  return {
    pending: pending.length,
    canAdd: hasRoom(taken),
    canAddAudio: taken.length === 0,
    pick: () => attachFrom(pickMedia(MEDIA_LIMIT - taken.length)),
    pickAudio: () => attachFrom(pickDocuments({ type: AUDIO_TYPES, multiple: false })),
  };
}

const kindOf = ({ mimeType }: PickedFile) => mediaKindOf(mimeType) ?? 'Image';
