import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { BROWSE_DESTINATIONS } from '@/frame/links/destinations';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

export function QuickLinks() {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('discover');
  return (
    <View className="mx-3 flex-row flex-wrap">
      {BROWSE_DESTINATIONS.map(({ path, labelKey, icon: Icon }) => (
        <Pressable
          key={path}
          role="button"
          aria-label={t(labelKey)}
          onPress={() => router.push(path)}
          className="w-1/3 items-center gap-1.5 py-2 active:opacity-70"
        >
          <View
            className="h-11 w-11 items-center justify-center rounded-[14px]"
            style={{ backgroundColor: colors.tint8, borderCurve: 'continuous' }}
          >
            <Icon size={20} color={colors.textAccent} />
          </View>
          <Text size="xs" className="text-ink-700">
            {t(labelKey)}
          </Text>
        </Pressable>
      ))}
    </View>
  );
}
