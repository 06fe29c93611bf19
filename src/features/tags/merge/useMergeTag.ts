import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { apiClient } from '@/frame/api/apiClient';
import { useWhenInFront } from '@/frame/links/useWhenInFront';
import { doOnce } from '@/frame/write/doOnce';
import { useWrite } from '@/ui/useWrite';

/** Merges a tag into another one, whose page takes the place of its own. */
export function useMergeTag(tagName: string, onDone: () => void) {
  const router = useRouter();
  const whenInFront = useWhenInFront();
  const { t } = useTranslation('scenario');
  const { mutate, isPending } = useWrite({
    send: (target: string) =>
      doOnce(apiClient.v2.tag.merge.mutate({ sources: [tagName], target }), async () => {
        // Its old name leads to the tag in which it has gone up.
        const tag = await apiClient.v2.tag.detail.query({ id: tagName });
        return tag && tag.name !== tagName && [tag.name, ...tag.alias].includes(target) ? tag : undefined;
      }),
    said: ({ name }) => t('tags.merge.done', { target: name }),
    shows: ['gameSystem.tags', 'timeline.tag'],
    onWritten({ name }) {
      onDone();
      whenInFront(() => router.replace({ pathname: '/tag/[name]', params: { name } }));
    },
  });
  return { merge: mutate, isPending };
}
