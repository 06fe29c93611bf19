import { useRouter } from 'expo-router';
import ArrowRight from 'lucide-react-native/icons/arrow-right';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { LedgerMod } from '@/contract/contribution';
import { useTheme } from '@/theme/ThemeContext';
import { useLocale } from '@/ui/format/useLocale';
import { Text } from '@/ui/Text';
import { usePendingMerges } from '../queries';
import { HubCard } from './HubCard';

/** Entries that will become part of others. Mostly there are none, and no card. */
export function CommunityPendingMerges() {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const merges = usePendingMerges();
  const time = new Intl.DateTimeFormat(useLocale(), { dateStyle: 'medium', timeStyle: 'short' });
  if (merges.length === 0) return null;
  return (
    <HubCard title={t('community_merges_heading')}>
      {merges.map(({ mod, target, mergedAt }) => (
        <View key={mod._id} className="gap-1">
          <View className="flex-row items-center gap-2">
            <ScenarioLink mod={mod} color={colors.foreground} />
            <ArrowRight size={14} color={colors.mutedForeground} />
            <ScenarioLink mod={target} color={colors.primary} />
          </View>
          <Text variant="caption">{t('community_merge_takes_effect', { time: time.format(mergedAt) })}</Text>
        </View>
      ))}
    </HubCard>
  );
}

function ScenarioLink({ mod: { _id: id, title }, color }: { mod: LedgerMod; color: string }) {
  const router = useRouter();
  return (
    <Pressable
      role="link"
      hitSlop={{ top: 12, bottom: 12 }}
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}
      className="shrink active:opacity-70"
    >
      <Text size="sm" color={color} numberOfLines={1}>
        {title}
      </Text>
    </Pressable>
  );
}
