/*
 * Sorts the many kinds of feed items into three groups and draws the small labelled chip for a
 * group. Callers turn a kind into a group with `feedGroup` and hand that to the chip.
 */
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { FeedItem } from '@/contract/contribution';
import { useTheme } from '@/theme/ThemeContext';
import type { ThemeColors } from '@/theme/tokens';
import { Text } from '@/ui/Text';

type FeedGroup = 'mod' | 'rate' | 'honor';

/**
 * Functions of the colours, so that a look follows the current theme. Two borders are transparent
 * instead of absent, which keeps all chips the same size.
 */
const LOOKS: Record<FeedGroup, (colors: ThemeColors) => { ground: string; text: string; border: string }> = {
  mod: (colors) => ({ ground: colors.muted, text: colors.foreground, border: 'transparent' }),
  rate: (colors) => ({ ground: colors.tint10, text: colors.primary, border: 'transparent' }),
  honor: (colors) => ({ ground: 'transparent', text: colors.primary, border: colors.primary }),
};

export function feedGroup(kind: FeedItem['kind']): FeedGroup {
  if (kind === 'rate') return 'rate';
  // Any kind not named here counts as `mod`, including one added later.
  return kind === 'feedback_shipped' ? 'honor' : 'mod';
}

/** Tells at the start of a line what it is about. */
export function GroupChip({ group }: { group: FeedGroup }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const { ground, text, border } = LOOKS[group](colors);
  return (
    <View className="rounded border px-[5px]" style={{ backgroundColor: ground, borderColor: border }}>
      <Text color={text} className="text-[11px] leading-[18px]">
        {t(`community_kind_${group}`)}
      </Text>
    </View>
  );
}
