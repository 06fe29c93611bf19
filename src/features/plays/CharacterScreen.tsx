import { useTranslation } from 'react-i18next';
import { CharacterView } from './character/CharacterView';
import { PlayScreen } from './frame/PlayScreen';
import { useCharacter } from './queries';

export function CharacterScreen({ id }: { id: string }) {
  const { t } = useTranslation('people');
  const query = useCharacter(id);
  return (
    <PlayScreen
      title={query.data?.character.name ?? t('play.characters')}
      query={query}
      missing={t('play.character_not_found')}
    >
      {(detail) => <CharacterView key={id} detail={detail} />}
    </PlayScreen>
  );
}
