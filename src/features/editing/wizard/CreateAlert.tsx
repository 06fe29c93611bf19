import { useRouter } from 'expo-router';
import BookOpenCheck from 'lucide-react-native/icons/book-open-check';
import Users from 'lucide-react-native/icons/users';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { toRgba } from '@/ui/format/toRgba';
import { Text } from '@/ui/Text';

/** Says what this wizard is for, and leads to the other one. */
export function CreateAlert({ isForeign }: { isForeign: boolean }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'publish' });
  const kind = isForeign ? 'contribute' : 'publish';
  const Icon = isForeign ? Users : BookOpenCheck;
  const [before, link, after] = t(`scenario_${kind}_alert_desc`).split(/<\/?go>/);
  return (
    <View
      className="flex-row gap-2.5 rounded-xl border p-3.5"
      style={{ borderColor: colors.warning, backgroundColor: toRgba(colors.warning, 0.08), borderCurve: 'continuous' }}
    >
      <Icon size={18} color={colors.warning} />
      <View className="flex-1 gap-1">
        <Text size="sm" weight="semibold" color={colors.ink900}>
          {t(`scenario_${kind}_alert_title`)}
        </Text>
        <Text color={colors.ink500} className="text-[13px] leading-[19px]">
          {before}
          <Text
            role="link"
            weight="semibold"
            color={colors.textAccent}
            className="text-[13px]"
            onPress={() => router.replace(isForeign ? '/scenario/publish' : '/scenario/contribute')}
          >
            {link}
          </Text>
          {after}
        </Text>
      </View>
    </View>
  );
}
