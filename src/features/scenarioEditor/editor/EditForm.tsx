import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModForEdit } from '@/contract/mod';
import { useLeaveScreen } from '@/frame/links/useLeaveScreen';
import { Screen } from '@/ui/screen/Screen';
import { SendButton } from '@/ui/SendButton';
import { FormArea } from '../form/FormArea';
import { ScenarioForm } from '../form/ScenarioForm';
import { editDefaults } from '../model/formDefaults';
import { useUpdateScenario } from '../queries';
import { useDraftLeaveGuard } from '../state/useDraftLeaveGuard';
import { useIsDirty, useScenarioFormState } from '../state/useScenarioFormState';
import { EditLogButton } from './EditLogButton';
import { MergeLock } from './MergeLock';

/** Keeps what was typed while the record is read again, as after a merge was called off. */
export function EditForm({ scenario }: { scenario: ModForEdit }) {
  const { _id, isForeign, license, merge } = scenario;
  const { t } = useTranslation('scenario', { keyPrefix: 'edit' });
  const leaveScreen = useLeaveScreen();
  const form = useScenarioFormState(() => editDefaults(scenario), { isForeign, initialLicenseKey: license.key });
  const release = useDraftLeaveGuard(useIsDirty(form));
  const { mutate, isPending } = useUpdateScenario(scenario, form, () => {
    release();
    leaveScreen();
  });
  const save = () => {
    if (form.checkValid()) mutate(form.store.getState().values);
  };
  return (
    <Screen
      title={t('scenario_edit')}
      right={
        <View className="flex-row items-center gap-1">
          <EditLogButton scenarioId={_id} />
          <SendButton size="sm" pill disabled={!!merge} isLoading={isPending} onPress={save}>
            {t('form.save')}
          </SendButton>
        </View>
      }
    >
      <FormArea
        form={form}
        notice={merge && <MergeLock scenarioId={_id} merge={merge} />}
        isResting={!!merge || isPending}
      >
        <ScenarioForm kind="edit" isForeign={isForeign} />
      </FormArea>
    </Screen>
  );
}
