import { useRouter } from 'expo-router';
import GitMerge from 'lucide-react-native/icons/git-merge';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ModMerge } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { useLocale } from '@/ui/format/useLocale';
import { Text } from '@/ui/Text';

/** Warns that the scenario will become part of another one. */
export function MergeBanner({ merge: { targetId, targetTitle, mergedAt } }: { merge: ModMerge }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const time = new Intl.DateTimeFormat(useLocale(), { dateStyle: 'medium', timeStyle: 'short' });
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: targetId } })}
      className="flex-row gap-2.5 rounded-xl border p-3 active:opacity-70"
      style={{ borderColor: colors.warning }}
    >
      <GitMerge size={18} color={colors.warning} />
      <View className="flex-1 gap-1">
        <Text size="sm" weight="semibold">
          {t('web.scenario_merge_pending_title', { target: targetTitle })}
        </Text>
        <Text className="text-[13px] leading-[18px] text-ink-500">
          {t('web.scenario_merge_pending_desc', { date: time.format(mergedAt) })}
        </Text>
      </View>
    </Pressable>
  );
}
