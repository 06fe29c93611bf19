import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemAltName, gameSystemName } from '@/catalogue/gameSystemName';
import { useGameSystems } from '@/features/systems/queries';
import { SearchableChoiceSheet } from './SearchableChoiceSheet';
import { SelectTrigger } from './SelectTrigger';

interface GameSystemFieldProps {
  /** The system's id; empty for none. */
  value: string;
  onChange: (id: string) => void;
}

export function GameSystemField({ value, onChange }: GameSystemFieldProps) {
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const locale = useContentLocale();
  const query = useGameSystems();
  const [isOpen, setIsOpen] = useState(false);
  const choices = (query.data ?? []).map((system) => ({
    key: system.id,
    label: gameSystemName(system, locale),
    hint: gameSystemAltName(system, locale) ?? undefined,
  }));
  return (
    <>
      <SelectTrigger
        name={t('game_system')}
        label={choices.find(({ key }) => key === value)?.label}
        placeholder={t('select_game_system')}
        onPress={() => setIsOpen(true)}
      />
      <SearchableChoiceSheet
        visible={isOpen}
        title={t('game_system')}
        choices={choices}
        query={query}
        selected={[value]}
        onToggle={(id) => {
          onChange(id);
          setIsOpen(false);
        }}
        onClose={() => setIsOpen(false)}
      />
    </>
  );
}
