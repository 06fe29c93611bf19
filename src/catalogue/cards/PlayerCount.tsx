import Users from 'lucide-react-native/icons/users';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { formatPlayerNumber, mostPlayers } from '../formatPlayerNumber';

interface PlayerCountProps {
  players: ModListItem['playerNumber'];
  suffix?: string;
}

export function PlayerCount({ players, suffix = '' }: PlayerCountProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const range = formatPlayerNumber(players);
  if (!range) return null;
  return (
    <View className="flex-row items-center gap-1">
      <Users size={13} color={colors.mutedForeground} />
      <Text variant="caption" aria-label={t('list.players', { range, count: mostPlayers(players) })}>
        {range + suffix}
      </Text>
    </View>
  );
}
