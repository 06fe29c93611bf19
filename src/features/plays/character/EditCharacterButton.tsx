import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { CharacterRef, UpdateCharacterInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { changesOf } from '@/frame/write/changes';
import { useTheme } from '@/theme/ThemeContext';
import { Input } from '@/ui/fields/Input';
import { useEditedValues } from '@/ui/fields/useEditedValues';
import { useWrite } from '@/ui/useWrite';
import { PortraitField } from '../fields/PortraitField';
import { newCharacterInput } from '../fields/seatInputs';
import { FormBody } from '../frame/FormBody';
import { FormSheet } from '../frame/FormSheet';
import { plays, useCharacter } from '../queries';

/** Renames a character and changes its portrait. */
export function EditCharacterButton({ character }: { character: CharacterRef }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Pressable role="button" aria-label={t('play.edit_character')} hitSlop={12} onPress={() => setIsOpen(true)}>
        <Pencil size={16} color={colors.mutedForeground} style={{ marginTop: 5 }} />
      </Pressable>
      <FormSheet visible={isOpen} onClose={close} title={t('play.edit_character')}>
        <EditCharacterForm character={character} onDone={close} />
      </FormSheet>
    </>
  );
}

function EditCharacterForm({ character, onDone }: { character: CharacterRef; onDone: () => void }) {
  const { t } = useTranslation('people');
  const { name, avatarUrl } = useCharacter(character.id).data?.character ?? character;
  const { opened, values, change } = useEditedValues({ name, avatarUrl: avatarUrl ?? '' });
  const { mutate: update, ...saving } = useUpdateCharacter();
  const changes = changesOf(newCharacterInput(opened), newCharacterInput(values), saving.variables);
  const isChanged = Object.keys(changes).length > 0;
  const save = () => (isChanged ? update({ id: character.id, ...changes }, { onSuccess: onDone }) : onDone());
  return (
    <FormBody isChanged={isChanged} isSaving={saving.isPending} canSave={!!values.name.trim()} onSave={save}>
      <Input
        value={values.name}
        onChangeText={(text) => change({ name: text })}
        maxLength={PLAY_LIMITS.name}
        placeholder={t('play.character_name')}
      />
      <PortraitField value={values.avatarUrl} onChange={(url) => change({ avatarUrl: url })} />
    </FormBody>
  );
}

function useUpdateCharacter() {
  const { v2 } = apiHooks.useUtils();
  return useWrite({
    send: (input: UpdateCharacterInput) => plays.updateCharacter.mutate(input),
    shows: ['play'],
    onWritten: (detail, { id }) => v2.play.character.setData({ id }, detail),
  });
}
