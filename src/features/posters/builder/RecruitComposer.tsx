import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StatusComposer } from '@/features/statuses/StatusComposer';
import { Overlay } from '@/ui/overlay/Overlay';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import type { RecruitPost } from './RecruitPost';

interface RecruitComposerProps {
  /** Opens while there is one. */
  post: RecruitPost | null;
  onClose: () => void;
}

/** The poster on its way to the timeline, over the builder. */
export function RecruitComposer({ post, onClose }: RecruitComposerProps) {
  const { t } = useTranslation('scenario');
  const title = t('recruit.composer_title');
  return (
    <Overlay visible={!!post} onClose={onClose} placement="bottom" label={title} style={{ height: '100%', maxHeight: '100%' }}>
      <View className="flex-1 bg-background pt-safe">
        <ScreenHeader title={title} onBackPress={onClose} backLabel={t('recruit.cancel')} />
        {post && (
          <StatusComposer
            draft={post}
            onPublished={() => {
              showSuccess(t('recruit.posted'));
              onClose();
            }}
          />
        )}
      </View>
    </Overlay>
  );
}
