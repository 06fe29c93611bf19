import { useTranslation } from 'react-i18next';
import { useIsGone } from '@/ui/screen/useIsGone';
import { scenarioTitle } from './display/playVocabulary';
import { PlayScreen } from './frame/PlayScreen';
import { PlayDetailView } from './page/PlayDetailView';
import { usePlay } from './queries';

export function PlayDetailScreen({ id }: { id: string }) {
  const { t } = useTranslation('people');
  const query = usePlay(id);
  const isGone = useIsGone(query);
  // Of one that has become private not even the title stays.
  const title = query.data && !isGone ? scenarioTitle(query.data) : t('play.play_title');
  return (
    <PlayScreen title={title} query={query} missing={t('play.not_found')}>
      {(play) => <PlayDetailView key={id} play={play} />}
    </PlayScreen>
  );
}
