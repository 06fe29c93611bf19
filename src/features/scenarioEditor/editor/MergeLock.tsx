import GitMerge from 'lucide-react-native/icons/git-merge';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { ModMerge } from '@/contract/mod';
import { useAuthStore } from '@/frame/session/authStore';
import { TaggedText } from '@/i18n/TaggedText';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { useLocale } from '@/ui/format/useLocale';
import { Text } from '@/ui/Text';
import { useCancelMerge } from '../queries';

interface MergeLockProps {
  scenarioId: string;
  merge: ModMerge;
}

/** Says why the scenario can't be edited, and lets whoever may undo it. */
export function MergeLock({ scenarioId, merge: { targetTitle, mergedAt, isMerged } }: MergeLockProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const date = new Intl.DateTimeFormat(useLocale()).format(mergedAt);
  const isSuperuser = useAuthStore(({ user }) => !!user?.roles?.includes('superuser'));
  const canUndo = !isMerged || isSuperuser;
  const { mutate: undo, isPending } = useCancelMerge(scenarioId, isMerged);
  return (
    <View
      className="gap-2.5 rounded-2xl border p-4"
      style={{ borderColor: colors.tintBorder, backgroundColor: colors.tint6, borderCurve: 'continuous' }}
    >
      <View className="flex-row gap-2.5">
        <GitMerge size={18} color={colors.textAccent} />
        <Text size="sm" weight="semibold" className="flex-1">
          <TaggedText
            t={t}
            i18nKey={isMerged ? 'edit.scenario_merged_title' : 'edit.scenario_merge_pending_title'}
            values={{ target: targetTitle }}
            components={{}}
          />
        </Text>
      </View>
      <Text className="text-[13px] leading-[18px] text-ink-500">
        {isMerged ? t('edit.scenario_merged_desc') : t('edit.scenario_merge_pending_desc', { date })}
      </Text>
      {canUndo && (
        <Button size="sm" isLoading={isPending} onPress={() => undo()} className="self-start">
          {t(isMerged ? 'edit.scenario_merge_restore' : 'edit.scenario_merge_cancel')}
        </Button>
      )}
      <Text variant="caption">
        {t(canUndo ? 'edit.scenario_merge_edit_locked' : 'edit.scenario_merged_edit_locked')}
      </Text>
    </View>
  );
}
