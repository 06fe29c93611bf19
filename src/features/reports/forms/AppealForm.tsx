import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { AppealInput } from '@/contract/report';
import { apiClient } from '@/frame/api/apiClient';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';
import { Text } from '@/ui/Text';
import { useWrite } from '@/ui/useWrite';

interface AppealFormProps extends Pick<AppealInput, 'targetName' | 'targetId'> {
  onSent: () => void;
}

export function AppealForm({ targetName, targetId, onSent }: AppealFormProps) {
  const { t } = useTranslation('forum');
  const [text, setText] = useState('');
  const reason = text.trim();
  const { mutate, isPending } = useWrite({
    send: (input: AppealInput) => apiClient.v2.report.appeal.mutate(input),
    said: t('appeal_success'),
  });
  useUnsavedChangesGuard(!!reason, isPending);

  // Closes only while this form is there: another one may have been opened in the meantime.
  const send = () => mutate({ targetName, targetId, reason }, { onSuccess: onSent });

  return (
    <View className="gap-5">
      <Text size="sm" className="text-muted-foreground">
        {t('appeal_message')}
      </Text>
      <Input
        placeholder={t('appeal_reason_placeholder')}
        value={text}
        onChangeText={setText}
        multiline
        editable={!isPending}
        inputContainerStyle={{ minHeight: 140 }}
      />
      <Button disabled={!reason} isLoading={isPending} onPress={send}>
        {t('appeal_submit')}
      </Button>
    </View>
  );
}
