import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useGoBack } from '@/frame/links/useGoBack';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useMemberAction } from '@/frame/session/useMemberAction';
import { KeyboardAvoidingView } from '@/platform/keyboard';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { FormScroll } from '@/ui/fields/FormScroll';
import { useUploadGuard } from '@/ui/fields/unsaved/useUploadGuard';
import { IconButton } from '@/ui/IconButton';
import { ConfirmSheet } from '@/ui/overlay/ConfirmSheet';
import { ScreenHeader } from '@/ui/screen/ScreenHeader';
import { SendButton } from '@/ui/SendButton';
import { Text } from '@/ui/Text';
import { rateDraftKey, saveRateDraft } from '../form/rateDrafts';
import { RateForm } from '../form/RateForm';
import type { RateEdit, RateFormValues } from '../form/RateFormValues';
import { useRateSubmit } from '../form/useRateSubmit';
import { OtherVersionsNotice } from '../versions/OtherVersionsNotice';
import { ScenarioHeading } from './ScenarioHeading';

interface EditorProps {
  modId: string;
  rate: Rate | null;
  start: RateEdit;
  title: string;
  coverUrl: string | null;
  gameSystemId: string;
}

export function Editor({ modId, rate, start, title, coverUrl, gameSystemId }: EditorProps) {
  const goBack = useGoBack();
  const leaveScreen = useLeaveScreen();
  const { colors } = useTheme();
  const { t } = useTranslation(['scenario', 'translation']);
  const asMember = useMemberAction();
  const [{ opened, values }, setEdit] = useState(start);
  useUploadGuard();
  const { submit, isSubmitting, remove, isDeleting } = useRateSubmit({ rate, modId, onDone: leaveScreen });
  const change = (changes: Partial<RateFormValues>) => {
    const edit = { opened, values: { ...values, ...changes } };
    setEdit(edit);
    saveRateDraft(rateDraftKey(modId), edit);
  };
  return (
    <View className="flex-1 bg-background pt-safe">
      <ScreenHeader
        title={t(rate ? 'web.editRate' : 'web.rate')}
        left={
          <IconButton aria-label={t('translation:common.back')} onPress={goBack}>
            <X size={24} color={colors.foreground} />
          </IconButton>
        }
        right={
          <SendButton
            size="sm"
            isLoading={isSubmitting}
            disabled={isDeleting}
            onPress={asMember(() => submit({ opened, values }))}
          >
            {t('Rate.publish')}
          </SendButton>
        }
      />
      <KeyboardAvoidingView behavior="padding" style={{ flex: 1 }}>
        <FormScroll contentContainerClassName="gap-5 px-4 pt-4 pb-safe-offset-8">
          <ScenarioHeading title={title} coverUrl={coverUrl} />
          {rate && rate.otherVersionIds.length > 0 && <OtherVersionsNotice rate={rate} />}
          <RateForm
            rate={rate}
            gameSystemId={gameSystemId}
            values={values}
            onChange={change}
            isSending={isSubmitting || isDeleting}
          />
          {rate && <DeleteButton isDeleting={isDeleting} disabled={isSubmitting} onConfirm={remove} />}
        </FormScroll>
      </KeyboardAvoidingView>
    </View>
  );
}

interface DeleteButtonProps {
  isDeleting: boolean;
  disabled: boolean;
  onConfirm: () => void;
}

function DeleteButton({ isDeleting, disabled, onConfirm }: DeleteButtonProps) {
  const { t } = useTranslation('scenario');
  const [isAsking, setIsAsking] = useState(false);
  return (
    <>
      <Button variant="outline" isLoading={isDeleting} disabled={disabled} onPress={() => setIsAsking(true)}>
        <Text className="text-destructive">{t('web.delete')}</Text>
      </Button>
      <ConfirmSheet
        visible={isAsking}
        onClose={() => setIsAsking(false)}
        title={t('web.rate_delete_confirm_title')}
        message={t('web.rate_delete_confirm_description')}
        confirmLabel={t('web.delete')}
        onConfirm={onConfirm}
      />
    </>
  );
}
