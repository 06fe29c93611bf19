import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { PLAY_LIMITS } from '@/contract/limitRules';
import type { CharacterRef, PlaySeatRole } from '@/contract/play';
import { AskedInput } from '@/ui/fields/AskedInput';
import { ChoiceChip } from '@/ui/fields/ChoiceChip';
import { PortraitField } from './PortraitField';
import type { CharacterChoice, NewCharacter } from './seatInputs';

const OFFERED = 8;
const NO_ONE_YET: NewCharacter = { kind: 'new', name: '', avatarUrl: '' };

interface CharacterFieldProps {
  /** The user's own. */
  characters: CharacterRef[];
  value: CharacterChoice;
  onChange: (value: CharacterChoice) => void;
  role?: PlaySeatRole;
}

/** One of the user's characters, or a new one. */
export function CharacterField({ characters, value, onChange, role }: CharacterFieldProps) {
  const { t } = useTranslation('people');
  const isNew = value.kind === 'new';
  const newCharacter = isNew ? value : NO_ONE_YET;
  const hasCharacters = characters.length > 0;
  return (
    <View className="gap-3">
      {hasCharacters && (
        <View className="flex-row flex-wrap gap-2">
          {characters.slice(0, OFFERED).map((character) => {
            const isActive = value.kind === 'existing' && value.character.id === character.id;
            return (
              <ChoiceChip
                key={character.id}
                label={character.name}
                active={isActive}
                onPress={() => onChange(isActive ? { kind: 'none' } : { kind: 'existing', character })}
              />
            );
          })}
          <ChoiceChip
            label={`+ ${t('play.new_character')}`}
            dashed
            active={isNew}
            onPress={() => onChange(isNew ? { kind: 'none' } : NO_ONE_YET)}
          />
        </View>
      )}
      {(isNew || !hasCharacters) && (
        <>
          <AskedInput
            // Whoever has no characters yet finds it there anyway.
            isAskedFor={hasCharacters && !newCharacter.name}
            value={newCharacter.name}
            onChangeText={(name) => onChange({ ...newCharacter, name })}
            maxLength={PLAY_LIMITS.name}
            placeholder={t('play.character_name')}
          />
          <PortraitField
            value={newCharacter.avatarUrl}
            onChange={(avatarUrl) => onChange({ ...newCharacter, avatarUrl })}
            role={role}
          />
        </>
      )}
    </View>
  );
}
