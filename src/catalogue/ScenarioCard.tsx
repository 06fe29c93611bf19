import { memo } from 'react';
import { CompactCard } from './cards/CompactCard';
import { DefaultCard } from './cards/DefaultCard';
import { FlatCard } from './cards/FlatCard';
import type { ScenarioCardProps } from './cards/ScenarioCardProps';
import { ScenarioRowCard } from './ScenarioRowCard';

const CARDS = { default: DefaultCard, flat: FlatCard, compact: CompactCard, horizontal: ScenarioRowCard };

export type ScenarioCardVariant = keyof typeof CARDS;

/** A scenario in any list: a press opens its page, a long press its quick actions. */
export const ScenarioCard = memo(function ScenarioCard({
  variant = 'default',
  ...props
}: ScenarioCardProps & { variant?: ScenarioCardVariant }) {
  const Card = CARDS[variant];
  return <Card {...props} />;
});
