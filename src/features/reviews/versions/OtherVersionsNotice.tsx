import Layers from 'lucide-react-native/icons/layers';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Rate } from '@/contract/rate';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { VersionList } from './VersionList';

/** Tells people who edit their review what else they wrote here. */
export function OtherVersionsNotice({ rate }: { rate: Rate }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  return (
    <View className="gap-3 rounded-2xl border p-4" style={{ borderColor: colors.warning }}>
      <View className="flex-row items-center gap-2">
        <Layers size={16} color={colors.warning} />
        <Text size="sm" weight="semibold" className="flex-1">
          {t('Rate.other_versions_notice_title', { count: rate.otherVersionIds.length })}
        </Text>
      </View>
      <Text size="sm" className="text-muted-foreground">
        {t('Rate.other_versions_notice_desc')}
      </Text>
      <VersionList rateId={rate._id} />
    </View>
  );
}
