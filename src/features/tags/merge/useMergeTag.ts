import { useNavigation, useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { showError } from '@/ui/overlay/showError';
import { showSuccess } from '@/ui/overlay/showSuccess';

/** Merges a tag into another one, whose page takes the place of its own. */
export function useMergeTag(tagName: string, onDone: () => void) {
  const navigation = useNavigation();
  const router = useRouter();
  const { t } = useTranslation('scenario');
  const refreshAfter = useRefreshAfter();
  const { mutate, isPending } = apiHooks.v2.tag.merge.useMutation({
    onSuccess({ name }) {
      showSuccess(t('tags.merge.done', { target: name }));
      void refreshAfter('mergeTags');
      onDone();
      // Who has gone on in the meantime stays where they are.
      if (navigation.isFocused()) router.replace({ pathname: '/tag/[name]', params: { name } });
    },
    onError: showError,
  });
  return { merge: (target: string) => mutate({ sources: [tagName], target }), isPending };
}
