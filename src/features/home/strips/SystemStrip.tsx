import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { useWindowDimensions } from 'react-native';
import { Strip } from '@/catalogue/Strip';
import { hubSystems, SYSTEMS_PATH } from '@/features/systems/hubs';
import { Skeleton } from '@/ui/Skeleton';
import { useHomeSystems } from '../queries';
import { HomeSystemTile, TILE } from './HomeSystemTile';

/** The game systems with the most scenarios. */
export function SystemStrip() {
  const router = useRouter();
  const { t } = useTranslation('discover');
  const query = useHomeSystems();
  // With large text it holds no fewer lines.
  const { fontScale } = useWindowDimensions();
  const tile = { ...TILE, height: TILE.height * Math.max(1, fontScale) };
  return (
    <Strip
      title={t('home.browseBySystem')}
      onMore={() => router.push(SYSTEMS_PATH)}
      query={query}
      items={query.data && hubSystems(query.data).slice(0, 6)}
      keyOf={(system) => system.id}
      renderItem={(system, index) => <HomeSystemTile system={system} index={index} box={tile} />}
      skeleton={<Skeleton {...tile} />}
      height={tile.height}
    />
  );
}
