import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Strip } from '@/catalogue/Strip';
import { hubSystems, SYSTEMS_PATH } from '@/features/systems/hubs';
import { Skeleton } from '@/ui/Skeleton';
import { useHomeSystems } from '../queries';
import { SystemTile, TILE } from './SystemTile';

/** The game systems with the most scenarios. */
export function SystemStrip() {
  const router = useRouter();
  const { t } = useTranslation('discover');
  const query = useHomeSystems();
  return (
    <Strip
      title={t('home.browseBySystem')}
      onMore={() => router.push(SYSTEMS_PATH)}
      query={query}
      items={query.data && hubSystems(query.data).slice(0, 6)}
      keyOf={(system) => system.id}
      renderItem={(system, index) => <SystemTile system={system} index={index} />}
      skeleton={<Skeleton {...TILE} />}
      height={TILE.height}
    />
  );
}
