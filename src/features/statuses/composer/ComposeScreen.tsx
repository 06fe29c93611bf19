import { useNavigation, useRouter } from 'expo-router';
import type { NavigationProp } from 'expo-router/react-navigation';
import { useTranslation } from 'react-i18next';
import { useGoBack } from '@/frame/links/useGoBack';
import { useWhenInFront } from '@/frame/links/useWhenInFront';
import { FormScroll } from '@/ui/fields/FormScroll';
import { Loaded } from '@/ui/screen/Loaded';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Missing } from '@/ui/screen/Missing';
import { Screen } from '@/ui/screen/Screen';
import { QuotedPost } from '../card/StatusQuote';
import { useDeletePost } from '../card/useStatusActions';
import { StatusComposer } from '../StatusComposer';
import { statusPath } from '../statusPaths';
import { composerInputs, type ComposerOccasion } from './composerOccasion';
import { UnsentText } from './UnsentText';
import { useComposerStart } from './useComposerStart';

const TITLES = {
  new: 'status.newPost',
  reply: 'status.reply',
  quote: 'status.quote.title',
  edit: 'status.edit',
  mention: 'status.newPost',
  redraft: 'status.redraft',
} as const;

/** Writes a post: a new one, an answer, a quote, or one's own once more. */
export function ComposeScreen(occasion: ComposerOccasion) {
  const { t } = useTranslation('social');
  const { mode } = occasion;
  const start = useComposerStart(occasion);
  const leave = useLeaveAfterPublishing();
  return (
    <Screen
      title={t(TITLES[mode])}
      backLabel={t('common.cancel')}
      membersOnly={mode === 'edit' || mode === 'redraft'}
    >
      <Loaded query={start} skeleton={<LoadingBlock />} missing={t('status.notFound')}>
        {({ status, draftKey, kept }) => {
          if (mode !== 'new' && !status) return <Gone unsent={kept?.values.text} />;
          const inputs = composerInputs(occasion, status);
          return (
            <StatusComposer
              {...inputs}
              draftKey={draftKey}
              kept={kept}
              onPublished={({ id }) => leave(id, inputs.replacedId)}
            >
              {inputs.quote && <QuotedPost status={inputs.quote} />}
            </StatusComposer>
          );
        }}
      </Loaded>
    </Screen>
  );
}

function Gone({ unsent }: { unsent?: string }) {
  const { t } = useTranslation('social');
  return (
    <FormScroll contentContainerClassName="px-4 pb-safe-offset-6">
      <Missing title={t('status.notFound')} />
      {!!unsent?.trim() && <UnsentText text={unsent} />}
    </FormScroll>
  );
}

/** Back to where people were. A post that was written anew is shown instead, and takes the place of the old one's page. */
function useLeaveAfterPublishing() {
  const navigation = useNavigation<NavigationProp<Record<string, { id?: string }>>>();
  const router = useRouter();
  const goBack = useGoBack();
  const whenInFront = useWhenInFront();
  const { mutate: deleteReplaced } = useDeletePost();
  return (publishedId: string, replacedId?: string) => {
    if (!replacedId) return whenInFront(goBack);
    deleteReplaced(replacedId);
    whenInFront(() => {
      const { routes, index } = navigation.getState();
      const isAboveOldPage = routes[index - 1]?.params?.id === replacedId;
      router[isAboveOldPage ? 'dismissTo' : 'replace'](statusPath(publishedId));
    });
  };
}
