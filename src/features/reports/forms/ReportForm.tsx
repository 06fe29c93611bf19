import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ReportClassification, ReportInput } from '@/contract/report';
import { apiClient } from '@/frame/api/apiClient';
import { Button } from '@/ui/Button';
import { FilterChip } from '@/ui/fields/FilterChip';
import { Input } from '@/ui/fields/Input';
import { RestingFields } from '@/ui/fields/RestingFields';
import { useUnsavedChangesGuard } from '@/ui/fields/unsaved/useUnsavedChangesGuard';
import { Text } from '@/ui/Text';
import { useWrite } from '@/ui/useWrite';
import { REPORT_GROUPS } from '../reportGroups';

interface ReportFormProps extends Pick<ReportInput, 'targetName' | 'targetId'> {
  onSent: () => void;
}

/** One reason of a fixed list, and the story in the member's own words. */
export function ReportForm({ targetName, targetId, onSent }: ReportFormProps) {
  const { t } = useTranslation('forum');
  const [classification, setClassification] = useState<ReportClassification>();
  const [details, setDetails] = useState('');
  const reason = details.trim();
  const { mutate, isPending } = useWrite({
    send: (input: ReportInput) => apiClient.v2.report.report.mutate(input),
    said: t('report_success'),
  });
  useUnsavedChangesGuard(!!reason, isPending);

  function send() {
    // Closes only while this form is there: another one may have been opened in the meantime.
    if (classification) mutate({ targetName, targetId, classification, reason }, { onSuccess: onSent });
  }

  return (
    <RestingFields isResting={isPending} className="gap-5">
      <Text size="sm" className="text-muted-foreground">
        {t('report_message')}
      </Text>
      {REPORT_GROUPS.map(({ labelKey, options }) => (
        <View key={labelKey} className="gap-2">
          <Text size="sm" weight="semibold">
            {t(labelKey)}
          </Text>
          <View className="flex-row flex-wrap gap-2">
            {options.map((option) => (
              <FilterChip
                key={option.type}
                label={t(option.labelKey)}
                active={option.type === classification}
                onPress={() => setClassification(option.type)}
              />
            ))}
          </View>
        </View>
      ))}
      <Input
        label={t('report_reason_label')}
        placeholder={t('report_reason_placeholder')}
        value={details}
        onChangeText={setDetails}
        multiline
        inputContainerStyle={{ minHeight: 88 }}
      />
      <Button disabled={!classification || !reason} isLoading={isPending} onPress={send}>
        {t('report_submit')}
      </Button>
    </RestingFields>
  );
}
