import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { StatusComposer } from '@/features/statuses/StatusComposer';
import { UnsavedInSheet } from '@/ui/fields/unsaved/UnsavedInSheet';
import { Overlay } from '@/ui/overlay/Overlay';
import { showSuccess } from '@/ui/overlay/showSuccess';
import { useUnsavedSheet } from '@/ui/overlay/useUnsavedSheet';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import type { RecruitPost } from './RecruitPost';

interface RecruitComposerProps {
  /** Opens while there is one. */
  post: RecruitPost | null;
  onClose: () => void;
  onPosted: () => void;
}

/** The poster on its way to the timeline, over the builder. */
export function RecruitComposer({ post, onClose, onPosted }: RecruitComposerProps) {
  const { t } = useTranslation('scenario');
  const title = t('recruit.composer_title');
  const { close, onRouteChange, screenGuard, setIsUnsaved } = useUnsavedSheet({ visible: !!post, onClose });
  return (
    <>
      {screenGuard}
      <Overlay
        visible={!!post}
        onClose={close}
        onRouteChange={onRouteChange}
        placement="bottom"
        label={title}
        style={{ height: '100%', maxHeight: '100%' }}
      >
        <View className="flex-1 bg-background pt-safe">
          <ScreenHeader title={title} onBackPress={close} backLabel={t('recruit.cancel')} />
          {post && (
            <UnsavedInSheet value={setIsUnsaved}>
              <StatusComposer
                draft={post}
                onPublished={() => {
                  showSuccess(t('recruit.posted'));
                  onPosted();
                  onClose();
                }}
              />
            </UnsavedInSheet>
          )}
        </View>
      </Overlay>
    </>
  );
}
