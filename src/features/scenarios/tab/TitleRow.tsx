import { useRouter } from 'expo-router';
import LayoutGrid from 'lucide-react-native/icons/layout-grid';
import Plus from 'lucide-react-native/icons/plus';
import Shuffle from 'lucide-react-native/icons/shuffle';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModRandomInput } from '@/contract/mod';
import { SYSTEMS_PATH } from '@/features/systems/hubs';
import { SmallIconButton } from '@/ui/SmallIconButton';
import { Heading } from '@/ui/Text';
import { useRandomScenario } from './useRandomScenario';

interface TitleRowProps {
  /** What the list shows, for the dice to choose from. */
  query: ModRandomInput;
  onAdd: () => void;
  /** A sheet or a dialog of the tab is open. */
  isCovered: boolean;
}

export function TitleRow({ query, onAdd, isCovered }: TitleRowProps) {
  const router = useRouter();
  const { t } = useTranslation(['scenario', 'translation']);
  const random = useRandomScenario(isCovered);
  return (
    <View className="flex-row items-center gap-2">
      <Heading numberOfLines={1} className="flex-1">
        {t('translation:nav.scenario')}
      </Heading>
      <SmallIconButton
        variant="outline"
        icon={LayoutGrid}
        label={t('list.systems')}
        onPress={() => router.push(SYSTEMS_PATH)}
      />
      <SmallIconButton
        variant="outline"
        icon={Shuffle}
        label={t('list.random')}
        busy={random.isPending}
        onPress={() => random.mutate(query)}
      />
      <SmallIconButton variant="outline" icon={Plus} label={t('list.addScenario')} onPress={onAdd} />
    </View>
  );
}
