import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { PlayDetail } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { Button } from '@/ui/Button';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { FormBody } from '../frame/FormBody';
import { FormSheet } from '../frame/FormSheet';
import { usePlayMutation } from '../queries';

interface EditScenarioSheetProps {
  play: PlayDetail;
  visible: boolean;
  onClose: () => void;
}

/** For plays of a scenario outside the catalogue. */
export function EditScenarioSheet({ play, visible, onClose }: EditScenarioSheetProps) {
  const { t } = useTranslation('people');
  return (
    <FormSheet visible={visible} onClose={onClose} title={t('play.edit_scenario')}>
      <EditScenarioForm play={play} onDone={onClose} />
    </FormSheet>
  );
}

function EditScenarioForm({ play, onDone }: { play: PlayDetail; onDone: () => void }) {
  const { t } = useTranslation('people');
  const { client } = apiHooks.useUtils();
  const [name, setName] = useState(play.scenarioName ?? '');
  const [system, setSystem] = useState(play.systemName ?? '');
  const scenarioName = name.trim();
  const { mutate: save, isPending } = usePlayMutation(
    play.id,
    () => client.v2.play.update.mutate({ id: play.id, scenarioName, systemName: system.trim() || null }),
    onDone,
  );
  return (
    <FormBody
      footer={
        <Button size="lg" disabled={!scenarioName} isLoading={isPending} onPress={() => save()}>
          {t('play.save')}
        </Button>
      }
    >
      <Field label={t('play.scenario_name')} required>
        <Input aria-label={t('play.scenario_name')} value={name} onChangeText={setName} maxLength={PLAY_LIMITS.scenario} />
      </Field>
      <Field label={t('play.system_name')} hint={t('play.optional')}>
        <Input
          aria-label={t('play.system_name')}
          value={system}
          onChangeText={setSystem}
          maxLength={PLAY_LIMITS.system}
          placeholder={t('play.system_name_placeholder')}
        />
      </Field>
    </FormBody>
  );
}
