import { LinearGradient } from 'expo-linear-gradient';
import { useRouter } from 'expo-router';
import Bookmark from 'lucide-react-native/icons/bookmark';
import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { ModDetail } from '@/contract/mod';
import { showAddToCollection } from '@/features/collections/showAddToCollection';
import { useQuickRate } from '@/features/reviews/useQuickRate';
import { useAuthStore } from '@/frame/authStore';
import { hapticLight } from '@/platform/haptics';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { formatNumber } from '@/ui/formatNumber';
import { toRgba } from '@/ui/toRgba';

/** The two things that people come back for, at hand wherever they are on the page. */
export function BottomDock({ scenario: { _id, markCount } }: { scenario: Pick<ModDetail, '_id' | 'markCount'> }) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('scenario');
  const isSignedIn = useAuthStore((state) => state.isAuthenticated);
  const { open, sheet } = useQuickRate(_id);
  const collect = () => {
    if (!isSignedIn) return router.push('/(auth)/sign-in');
    hapticLight();
    showAddToCollection('Mod', _id);
  };
  return (
    <DockPill>
      <Pressable
        role="button"
        aria-label={t('web.collect')}
        hitSlop={8}
        onPress={collect}
        className="h-11 min-w-14 items-center justify-center active:opacity-70"
      >
        <Bookmark size={21} color={colors.ink700} />
        {markCount > 0 && (
          <Text weight="medium" color={colors.ink500} className="text-[10px] leading-3">
            {formatNumber(markCount)}
          </Text>
        )}
      </Pressable>
      <Pressable
        role="button"
        aria-label={t('web.rate')}
        onPress={() => open()}
        className="h-11 flex-1 items-center justify-center overflow-hidden rounded-full active:opacity-85"
      >
        <LinearGradient
          colors={[colors.btnGradientFrom, colors.btnGradientTo]}
          start={{ x: 0.2, y: 0.1 }}
          end={{ x: 0.85, y: 1 }}
          style={StyleSheet.absoluteFill}
        />
        <Text weight="semibold" color="#ffffff" className="text-[15px]">
          {t('web.rate')}
        </Text>
      </Pressable>
      {sheet}
    </DockPill>
  );
}

/** The floating shape, which also holds the place while the page loads. */
export function DockPill({ children }: { children: ReactNode }) {
  const { colors, isDark } = useTheme();
  const { bottom } = useSafeAreaInsets();
  return (
    <View
      className="absolute inset-x-5 rounded-full"
      style={{
        bottom: bottom + 10,
        // Under the glass, so that no line of the text shows between the buttons.
        backgroundColor: toRgba(colors.background, 0.75),
        boxShadow: `0 6px 18px rgba(0, 0, 0, ${isDark ? 0.5 : 0.14})`,
      }}
    >
      <View
        className="flex-row items-center gap-2 rounded-full border p-1.5"
        style={{ backgroundColor: colors.glass, borderColor: colors.glassBorder }}
      >
        {children}
      </View>
    </View>
  );
}
