import { useTranslation } from 'react-i18next';
import { useAuthStore } from '@/frame/session/authStore';
import { FormScroll } from '@/ui/fields/FormScroll';
import { LoadingBlock } from '@/ui/screen/LoadingBlock';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { ListNote } from './ListNote';
import { Queues } from './moderation/Queues';
import { useIsModerator } from './useIsModerator';

/** Where moderators work through reports and appeals. Nobody else gets to see any. */
export function ModerationQueueScreen() {
  const { t } = useTranslation('forum');
  const isModerator = useIsModerator();
  const isKnown = useAuthStore((state) => state.isInitialized);
  return (
    <Screen title={t('moderation_queue_title')}>
      <FormScroll contentContainerClassName="gap-4 p-4 pb-safe-offset-8">
        <Text size="sm" className="text-muted-foreground">
          {t('moderation_queue_intro')}
        </Text>
        {isModerator && <Queues />}
        {!isModerator && (isKnown ? <ListNote>{t('moderation_admin_only')}</ListNote> : <LoadingBlock />)}
      </FormScroll>
    </Screen>
  );
}
