import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModForEdit } from '@/contract/mod';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { useIsUploading } from '@/frame/upload/useIsUploading';
import { Button } from '@/ui/Button';
import { Screen } from '@/ui/screen/Screen';
import { FormArea } from '../form/FormArea';
import { ScenarioForm } from '../form/ScenarioForm';
import { editDefaults } from '../model/formDefaults';
import { toChanges } from '../model/saveInputs';
import { useUpdateScenario } from '../queries';
import { useLeaveGuard } from '../state/useLeaveGuard';
import { useIsDirty, useScenarioFormState } from '../state/useScenarioFormState';
import { EditLogButton } from './EditLogButton';
import { MergeLock } from './MergeLock';

/** Keeps what was typed while the record is read again, as after a merge was called off. */
export function EditForm({ scenario }: { scenario: ModForEdit }) {
  const { _id, isForeign, license, merge } = scenario;
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  // What others write meanwhile isn't ours to send back as it was.
  const [opened] = useState(scenario);
  const leaveScreen = useLeaveScreen();
  const form = useScenarioFormState(() => editDefaults(opened), { isForeign, initialLicenseKey: license.key });
  const guard = useLeaveGuard(useIsDirty(form));
  // A file that is still on its way would be missing from what is saved.
  const isUploading = useIsUploading();
  const { mutate, isPending } = useUpdateScenario(() => {
    guard.release();
    leaveScreen();
  });
  const save = () => {
    if (form.checkValid()) mutate(toChanges(opened, form.store.getState().values));
  };
  return (
    <Screen
      title={t('scenario_edit')}
      right={
        <View className="flex-row items-center gap-1">
          <EditLogButton scenarioId={_id} />
          <Button size="sm" pill disabled={!!merge || isUploading} isLoading={isPending} onPress={save}>
            {t('form.save')}
          </Button>
        </View>
      }
    >
      <FormArea form={form}>
        {merge && <MergeLock scenarioId={_id} merge={merge} />}
        <View className="gap-4" {...(merge && LOCKED)}>
          <ScenarioForm kind="edit" isForeign={isForeign} />
        </View>
      </FormArea>
    </Screen>
  );
}

/** Out of reach for fingers, keys and screen readers alike. */
const LOCKED = { inert: true, 'aria-hidden': true, style: { opacity: 0.5, pointerEvents: 'none' } } as const;
