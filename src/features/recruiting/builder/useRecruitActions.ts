import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { toast } from 'sonner-native';
import { useUpload } from '@/frame/upload/useUpload';
import { type CapturedView, captureView } from '@/platform/captureView';
import { copyText } from '@/platform/clipboard';
import { X_ORIGIN } from '@/platform/config';
import { openWithSystem } from '@/platform/openWithSystem';
import { addPhoto, mayAddPhotos } from '@/platform/photoLibrary';
import { canSharePictures, sharePicture } from '@/platform/sharePicture';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { picturesArrived } from '../cards/pictureArrivals';
import { RECRUIT_CARD_SIZES, type RecruitStyle } from '../model/recruitFields';
import type { RecruitPost } from './RecruitPost';

interface Poster {
  cardRef: CapturedView;
  style: RecruitStyle;
  scenarioId: string;
  title: string;
  /** What the picture shows, for those who can't see it. */
  alt: string;
  text: string;
  /** Told once somebody has the card or its text. */
  onTaken: () => void;
}

/** What can be done with a poster as it is at the moment of the press. */
export function useRecruitActions({ cardRef, style, scenarioId, title, alt, text, onTaken }: Poster) {
  const { t } = useTranslation(['scenario', 'translation']);
  const { upload } = useUpload();
  const name = `recruit-${scenarioId}.png`;
  const capture = () => picturesArrived().then(() => captureView(cardRef, RECRUIT_CARD_SIZES[style]));

  async function save() {
    if (!(await mayAddPhotos())) return showError(t('recruit.save_denied'));
    await addPhoto(await capture(), name);
    onTaken();
    showSuccess(t('recruit.saved'));
  }

  async function share() {
    if (!(await canSharePictures())) return toast(t('translation:common.error'));
    await sharePicture(await capture(), title);
    // Also when it was called off, which the phone doesn't tell.
    onTaken();
  }

  async function copy() {
    await copyText(text);
    onTaken();
    showSuccess(t('recruit.copied'));
  }

  async function postToX() {
    await save();
    openWithSystem(`${X_ORIGIN}/intent/post?text=${encodeURIComponent(text)}`);
    onTaken();
  }

  const preparing = useMutation({
    mutationFn: async (): Promise<RecruitPost> => {
      const { url } = await upload({ uri: await capture(), mimeType: 'image/png', name });
      return { text, media: [{ type: 'Image', url, mediaType: 'image/png', name: alt }] };
    },
    onError: () => showError(t('recruit.post_status_error')),
  });

  return {
    saveToPhotos: quietly(save),
    share: quietly(share),
    copyText: quietly(copy),
    postToX: quietly(postToX),
    prepareStatus: (onReady: (post: RecruitPost) => void) => preparing.mutate(undefined, { onSuccess: onReady }),
    isPreparing: preparing.isPending,
  };
}

/** What the phone itself refuses ends there: nothing is lost, and the button can be pressed again. */
const quietly = (action: () => Promise<unknown>) => () => void action().catch(() => undefined);
