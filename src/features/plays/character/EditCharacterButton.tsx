import { useMutation } from '@tanstack/react-query';
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { CharacterRef, UpdateCharacterInput } from '@/contract/play';
import { apiHooks } from '@/frame/api/apiHooks';
import { useRefreshAfter } from '@/frame/api/staleAfter';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Input } from '@/ui/fields/Input';
import { showError } from '@/ui/overlay/showError';
import { PortraitField } from '../fields/PortraitField';
import { newCharacterInput } from '../fields/seatInputs';
import { FormBody } from '../frame/FormBody';
import { FormSheet } from '../frame/FormSheet';

/** Renames a character and changes its portrait. What was typed outlives the sheet, for whoever closes it by mistake. */
export function EditCharacterButton({ character }: { character: CharacterRef }) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const [isOpen, setIsOpen] = useState(false);
  const [name, setName] = useState(character.name);
  const [avatarUrl, setAvatarUrl] = useState(character.avatarUrl ?? '');
  const { save, isPending } = useUpdateCharacter(() => setIsOpen(false));
  return (
    <>
      <Pressable role="button" aria-label={t('play.edit_character')} hitSlop={12} onPress={() => setIsOpen(true)}>
        <Pencil size={16} color={colors.ink400} style={{ marginTop: 5 }} />
      </Pressable>
      <FormSheet visible={isOpen} onClose={() => setIsOpen(false)} title={t('play.edit_character')}>
        <FormBody
          footer={
            <Button
              size="lg"
              disabled={!name.trim()}
              isLoading={isPending}
              onPress={() => save({ id: character.id, ...newCharacterInput({ name, avatarUrl }) })}
            >
              {t('play.common_save')}
            </Button>
          }
        >
          <Input value={name} onChangeText={setName} maxLength={PLAY_LIMITS.name} placeholder={t('play.character_name')} />
          <PortraitField value={avatarUrl} onChange={setAvatarUrl} />
        </FormBody>
      </FormSheet>
    </>
  );
}

function useUpdateCharacter(onDone: () => void) {
  const { client, v2 } = apiHooks.useUtils();
  const refreshAfter = useRefreshAfter();
  const { mutate, isPending } = useMutation({
    mutationFn: (input: UpdateCharacterInput) => client.v2.play.updateCharacter.mutate(input),
    onSuccess: (detail, { id }) => {
      v2.play.character.setData({ id }, detail);
      void refreshAfter('changeCharacter');
      onDone();
    },
    onError: showError,
  });
  return { save: (input: UpdateCharacterInput) => mutate(input), isPending };
}
