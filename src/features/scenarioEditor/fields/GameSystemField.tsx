import { useTranslation } from 'react-i18next';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemAltName, gameSystemName } from '@/catalogue/gameSystemName';
import { useGameSystems } from '@/features/systems/queries';
import { useFormValue } from '../state/useScenarioFormState';
import { SearchableSelect } from './SearchableSelect';

export function GameSystemField() {
  const [chosen, choose] = useFormValue('gameSystemId');
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.form' });
  const locale = useContentLocale();
  const query = useGameSystems();
  const choices = (query.data ?? []).map((system) => ({
    key: system.id,
    label: gameSystemName(system, locale),
    hint: gameSystemAltName(system, locale) ?? undefined,
  }));
  return (
    <SearchableSelect
      name={t('game_system')}
      label={choices.find(({ key }) => key === chosen)?.label}
      placeholder={t('select_game_system')}
      choices={choices}
      query={query}
      selected={[chosen]}
      onToggle={(id, close) => {
        choose(id);
        close();
      }}
    />
  );
}
