import { useTranslation } from 'react-i18next';
import { Badge } from '@/ui/Badge';
import { Text } from '@/ui/Text';

export function StateBadge({ state }: { state: string }) {
  const { t } = useTranslation();
  const isKnown = state === 'open' || state === 'closed';
  return (
    <Badge size="sm" variant={state === 'open' ? 'default' : 'secondary'}>
      <Text>{isKnown ? t(`feedback.states.${state}`) : state}</Text>
    </Badge>
  );
}
