import { useRouter } from 'expo-router';
import Star from 'lucide-react-native/icons/star';
import type { ReactNode } from 'react';
import { Pressable, View } from 'react-native';
import type { ModSummary } from '@/contract/mod';
import { useAppSettings } from '@/platform/appSettings';
import { useTheme } from '@/theme/ThemeContext';
import { oneDecimal } from '@/ui/format/oneDecimal';
import { Text } from '@/ui/Text';
import { SmallCover } from './SmallCover';

type Mod = Pick<ModSummary, '_id' | 'title' | 'coverUrl' | 'rateAvg' | 'rateCount'>;

interface ModSummaryRowProps {
  mod: Mod;
  /** At the end of the row, such as a button that removes it. */
  action?: ReactNode;
  /** Opens the scenario's page unless told otherwise. */
  onPress?: () => void;
}

/** A scenario that a topic is about. */
export function ModSummaryRow({ mod, action, onPress }: ModSummaryRowProps) {
  const router = useRouter();
  const { colors } = useTheme();
  return (
    <View className="flex-row items-center rounded-xl" style={{ backgroundColor: colors.tint6 }}>
      <Pressable
        role="button"
        onPress={onPress ?? (() => router.push({ pathname: '/scenario/[id]', params: { id: mod._id } }))}
        className="flex-1 flex-row items-center gap-3 p-2 active:opacity-80"
      >
        <SmallCover url={mod.coverUrl} width={36} height={50} ground={colors.tint10} missing="box" />
        <View className="flex-1 gap-1">
          <Text size="sm" weight="semibold" numberOfLines={2}>
            {mod.title}
          </Text>
          <Score mod={mod} />
        </View>
      </Pressable>
      {action && <View className="pr-2">{action}</View>}
    </View>
  );
}

function Score({ mod: { rateAvg, rateCount } }: { mod: Mod }) {
  const { colors } = useTheme();
  const { showRateScores } = useAppSettings();
  if (!showRateScores || rateCount === 0) return null;
  return (
    <View className="flex-row items-center gap-1">
      <Star size={12} color={colors.primary} fill={colors.primary} />
      <Text variant="caption">
        {oneDecimal(rateAvg)} · {rateCount}
      </Text>
    </View>
  );
}
