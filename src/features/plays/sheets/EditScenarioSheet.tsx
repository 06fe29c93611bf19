import { useTranslation } from 'react-i18next';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { PlayDetail, UpdatePlayInput } from '@/contract/play';
import { changesOf } from '@/frame/write/changes';
import { Field } from '@/ui/fields/Field';
import { Input } from '@/ui/fields/Input';
import { useEditedValues } from '@/ui/fields/useEditedValues';
import { FormBody } from '../frame/FormBody';
import { FormSheet, type PlaySheetProps } from '../frame/FormSheet';
import { plays, usePlay, useWritePlay } from '../queries';

/** For plays of a scenario outside the catalogue. */
export function EditScenarioSheet({ play, visible, onClose }: PlaySheetProps) {
  const { t } = useTranslation('people');
  return (
    <FormSheet visible={visible} onClose={onClose} title={t('play.edit_scenario')}>
      <EditScenarioForm play={play} onDone={onClose} />
    </FormSheet>
  );
}

function EditScenarioForm({ play, onDone }: { play: PlayDetail; onDone: () => void }) {
  const { t } = useTranslation('people');
  const { scenarioName, systemName } = usePlay(play.id).data ?? play;
  const { opened, values, change } = useEditedValues({ name: scenarioName ?? '', system: systemName ?? '' });
  const { mutate: update, ...saving } = useWritePlay(play.id, (input: Omit<UpdatePlayInput, 'id'>) =>
    plays.update.mutate({ id: play.id, ...input }),
  );
  const changes = changesOf(namesOf(opened), namesOf(values), saving.variables);
  const isChanged = Object.keys(changes).length > 0;
  const save = () => (isChanged ? update(changes, { onSuccess: onDone }) : onDone());
  return (
    <FormBody isChanged={isChanged} isSaving={saving.isPending} canSave={!!values.name.trim()} onSave={save}>
      <Field label={t('play.scenario_name')} required>
        <Input
          aria-label={t('play.scenario_name')}
          value={values.name}
          onChangeText={(name) => change({ name })}
          maxLength={PLAY_LIMITS.scenario}
        />
      </Field>
      <Field label={t('play.system_name')} hint={t('play.optional')}>
        <Input
          aria-label={t('play.system_name')}
          value={values.system}
          onChangeText={(system) => change({ system })}
          maxLength={PLAY_LIMITS.system}
          placeholder={t('play.system_name_placeholder')}
        />
      </Field>
    </FormBody>
  );
}

const namesOf = ({ name, system }: { name: string; system: string }) => ({
  scenarioName: name.trim(),
  systemName: system.trim() || null,
});
