import { useMutation } from '@tanstack/react-query';
import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { PlayDetail } from '@/contract/play';
import { isPlayLogFileName } from '@/contract/playLogName';
import { apiHooks } from '@/frame/api/apiHooks';
import { attachmentDisposition } from '@/frame/upload/attachmentDisposition';
import { MAX_UPLOAD_BYTES } from '@/frame/upload/maxUploadBytes';
import { useUpload } from '@/frame/upload/useUpload';
import { pickDocuments, type PickedDocument } from '@/platform/pickDocuments';
import { showError } from '@/ui/overlay/showError';
import { useWritePlay } from '../queries';

type LogFiles = PlayDetail['logFiles'];

export function useLogFiles({ id: playId, logFiles: listed }: PlayDetail) {
  const { t } = useTranslation(['people', 'scenario']);
  const { client } = apiHooks.useUtils();
  const { upload } = useUpload();
  const writePlay = useWritePlay(playId);

  /** The service takes whole lists only. Others write too: the change is made to the list as it is by then. */
  const changeFiles = (change: (files: LogFiles) => LogFiles) =>
    writePlay(async () => {
      const { logFiles } = await client.v2.play.detail.query({ id: playId });
      return client.v2.play.update.mutate({ id: playId, logFiles: change(logFiles) });
    });

  const removing = useMutation({
    mutationFn: (url: string) => changeFiles((files) => files.filter((file) => file.url !== url)),
    onError: showError,
  });
  const adding = useMutation({
    mutationFn: async (documents: PickedDocument[]) => {
      const added = await Promise.all(
        documents.map(async ({ size, ...file }) => {
          const { url, name } = await upload({ ...file, contentDisposition: attachmentDisposition(file.name) });
          return { url, name, size };
        }),
      );
      await changeFiles((files) => [...files, ...added]);
    },
    onError: showError,
  });

  async function pickAndAdd() {
    try {
      const documents = await pickDocuments();
      const refused = documents.find(({ name, size }) => !isPlayLogFileName(name) || size > MAX_UPLOAD_BYTES);
      if (refused) throw new Error(t('play.log_rejected', { name: refused.name }));
      if (listed.length + documents.length > PLAY_LIMITS.logFiles) {
        throw new Error(t('scenario:edit.form.too_many_files', { max: PLAY_LIMITS.logFiles }));
      }
      if (documents.length > 0) adding.mutate(documents);
    } catch (error) {
      showError(error);
    }
  }
  return { pickAndAdd, remove: removing.mutate, isUploading: adding.isPending };
}
