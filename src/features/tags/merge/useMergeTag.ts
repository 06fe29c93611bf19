import { useNavigation, useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { useWrite } from '@/ui/useWrite';

/** Merges a tag into another one, whose page takes the place of its own. */
export function useMergeTag(tagName: string, onDone: () => void) {
  const navigation = useNavigation();
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const { client } = apiHooks.useUtils();
  const { mutate, isPending } = useWrite({
    send: (target: string) => client.v2.tag.merge.mutate({ sources: [tagName], target }),
    said: ({ name }) => t('tags.merge.done', { target: name }),
    shows: ['gameSystem.tags', 'timeline.tag'],
    onWritten({ name }) {
      onDone();
      // Who has gone on in the meantime stays where they are.
      if (navigation.isFocused()) router.replace({ pathname: '/tag/[name]', params: { name } });
    },
  });
  return { merge: mutate, isPending };
}
