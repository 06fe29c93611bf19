import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { PlayDetail } from '@/contract/play';
import { isPlayLogFileName } from '@/contract/playLogName';
import { attachmentDisposition } from '@/frame/upload/attachmentDisposition';
import { MAX_UPLOAD_BYTES } from '@/frame/upload/maxUploadBytes';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { useUpload } from '@/frame/upload/useUpload';
import { mergedList } from '@/frame/write/mergedList';
import { pickDocuments } from '@/platform/pickDocuments';
import { showError } from '@/ui/overlay/showError';
import { plays, useWritePlay } from '../queries';

type LogFiles = PlayDetail['logFiles'];

export function useLogFiles({ id, logFiles: listed }: PlayDetail) {
  const { t } = useTranslation(['people', 'scenario']);
  const { fromPicker, upload } = useUpload();
  const isUploading = useIsUploading();

  /** The service takes whole lists only. Others write too: the change is made to the list as it is by then. */
  async function changeFiles(change: (files: LogFiles) => LogFiles) {
    const { logFiles } = await plays.detail.query({ id });
    return plays.update.mutate({ id, logFiles: change(logFiles) });
  }
  const removing = useWritePlay(id, (url: string) => changeFiles((files) => files.filter((file) => file.url !== url)));
  /** As they were before the first try without an answer. A file that is picked again then lies at another address. */
  const before = useRef<LogFiles>(undefined);
  const { mutate: add, isPending: isAdding } = useWritePlay(id, async (added: LogFiles) => {
    const known = (before.current ??= listed);
    const play = await changeFiles((files) =>
      mergedList(known, [...known, ...added], files, ({ name, size }) => [name, size]),
    );
    before.current = undefined;
    return play;
  });

  async function pickAndAdd() {
    try {
      const documents = await fromPicker(pickDocuments());
      const refused = documents.find(({ name, size }) => !isPlayLogFileName(name) || size > MAX_UPLOAD_BYTES);
      if (refused) throw new Error(t('play.log_rejected', { name: refused.name }));
      if (listed.length + documents.length > PLAY_LIMITS.logFiles) {
        throw new Error(t('scenario:edit.form.too_many_files', { max: PLAY_LIMITS.logFiles }));
      }
      const uploads = documents.map(async ({ size, ...file }) => {
        const { url, name } = await upload({ ...file, contentDisposition: attachmentDisposition(file.name) });
        return { url, name, size };
      });
      if (uploads.length > 0) add(await Promise.all(uploads));
    } catch (error) {
      showError(error);
    }
  }
  return {
    pickAndAdd,
    isUploading: isUploading || isAdding,
    remove: removing.mutate,
    removed: removing.isPending ? removing.variables : undefined,
  };
}
