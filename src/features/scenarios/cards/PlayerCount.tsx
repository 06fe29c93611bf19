import Users from 'lucide-react-native/icons/users';
import { View } from 'react-native';
import type { ModListItem } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { formatPlayerNumber } from '../formatPlayerNumber';

interface PlayerCountProps {
  players: ModListItem['playerNumber'];
  suffix?: string;
}

export function PlayerCount({ players, suffix = '' }: PlayerCountProps) {
  const { colors } = useTheme();
  const range = formatPlayerNumber(players);
  if (!range) return null;
  return (
    <View className="flex-row items-center gap-1">
      <Users size={13} color={colors.mutedForeground} />
      <Text variant="caption">{range + suffix}</Text>
    </View>
  );
}
