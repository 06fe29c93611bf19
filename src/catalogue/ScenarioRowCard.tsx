import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { MascotScene } from '@/mascot/MascotScene';
import { CardScore } from './cards/CardScore';
import { CardTags } from './cards/CardTags';
import { CoverImage } from './cards/CoverImage';
import { PlayerCount } from './cards/PlayerCount';
import type { ScenarioCardProps } from './cards/ScenarioCardProps';
import { ScenarioCardTitle } from './cards/ScenarioCardTitle';
import { ScenarioLink } from './cards/ScenarioLink';

interface ScenarioRowCardProps extends Pick<ScenarioCardProps, 'style'> {
  /** Collections know less of what they hold than the catalogue does. */
  scenario: Pick<ModListItem, '_id' | 'title' | 'rateAvg' | 'rateCount' | 'playerNumber'> & {
    coverUrl: string | null;
    tags?: string[];
  };
}

/** The "horizontal" card, for lists of a few scenarios. */
export function ScenarioRowCard({ scenario, style }: ScenarioRowCardProps) {
  return (
    <ScenarioLink scenario={scenario} className="flex-row gap-3 rounded-2xl bg-card p-3" style={style}>
      {scenario.coverUrl ? (
        <CoverImage url={scenario.coverUrl} width={80} height={96} className="w-20 rounded-xl" />
      ) : (
        <MascotScene name="cover" className="h-24 w-20 overflow-hidden rounded-xl" />
      )}
      <View className="min-w-0 flex-1 justify-between gap-1.5">
        <View className="gap-1.5">
          <ScenarioCardTitle title={scenario.title} />
          <CardTags tags={scenario.tags} count={2} />
        </View>
        <View className="flex-row items-center justify-between gap-2">
          <CardScore scenario={scenario} look="horizontal" />
          <View className="ml-auto">
            <PlayerCount players={scenario.playerNumber} />
          </View>
        </View>
      </View>
    </ScenarioLink>
  );
}
