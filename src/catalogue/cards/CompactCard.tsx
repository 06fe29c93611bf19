import { CardScore } from './CardScore';
import { CoverImage } from './CoverImage';
import type { ScenarioCardProps } from './ScenarioCardProps';
import { ScenarioCardTitle } from './ScenarioCardTitle';
import { ScenarioLink } from './ScenarioLink';

/** For strips that scroll sideways. */
export function CompactCard({ scenario, style }: ScenarioCardProps) {
  return (
    <ScenarioLink scenario={scenario} className="w-32 gap-1.5" style={style}>
      <CoverImage url={scenario.coverUrl} width={128} height={160} className="rounded-xl" />
      <ScenarioCardTitle title={scenario.title} />
      <CardScore scenario={scenario} look="compact" />
    </ScenarioLink>
  );
}
