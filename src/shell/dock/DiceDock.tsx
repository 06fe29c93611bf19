import type { BottomTabBarProps } from 'expo-router/js-tabs';
import type { ParseKeys } from 'i18next';
import type { LucideIcon } from 'lucide-react-native';
import BookOpen from 'lucide-react-native/icons/book-open';
import Compass from 'lucide-react-native/icons/compass';
import User from 'lucide-react-native/icons/user';
import Users from 'lucide-react-native/icons/users';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { hapticSelection } from '@/platform/haptics';
import { pressed } from '@/platform/pressed';
import { useTheme } from '@/theme/ThemeContext';
import { GlassPanel } from '@/ui/GlassPanel';
import { Text } from '@/ui/Text';
import { RollButton } from './RollButton';

interface Tab {
  route: string;
  labelKey: ParseKeys;
  icon: LucideIcon;
}

const LEFT: Tab[] = [
  { route: 'index', labelKey: 'nav.explore', icon: Compass },
  { route: 'scenario', labelKey: 'nav.scenario', icon: BookOpen },
];
const RIGHT: Tab[] = [
  { route: 'plaza', labelKey: 'nav.plaza', icon: Users },
  { route: 'profile', labelKey: 'nav.profile', icon: User },
];

type DiceDockProps = Pick<BottomTabBarProps, 'state' | 'emitter' | 'navigateToTab' | 'insets'>;

/** The tabs, floating over their screens, with the die in their midst. Beside it touches reach the screen. */
export function DiceDock({ insets, ...navigator }: DiceDockProps) {
  const { isDark } = useTheme();
  const boxShadow = `0 6px 16px rgba(0, 0, 0, ${isDark ? 0.28 : 0.08})`;
  return (
    <View style={[styles.dock, { bottom: insets.bottom + 8 }]}>
      <GlassPanel borderRadius={24} className="h-[58px] px-2" style={[styles.capsule, { boxShadow }]}>
        <TabGroup tabs={LEFT} {...navigator} />
        <View className="w-14" />
        <TabGroup tabs={RIGHT} {...navigator} />
      </GlassPanel>
      <RollButton style={styles.die} />
    </View>
  );
}

function TabGroup({ tabs, state, emitter, navigateToTab }: Omit<DiceDockProps, 'insets'> & { tabs: Tab[] }) {
  return (
    <View className="flex-1 flex-row">
      {tabs.map((tab) => {
        const route = state.routes.find(({ name }) => name === tab.route);
        if (!route) return null;
        const isSelected = state.routes[state.index] === route;
        const press = () => {
          const event = emitter.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
          if (isSelected || event.defaultPrevented) return;
          hapticSelection();
          navigateToTab(route.key);
        };
        return <TabButton key={tab.route} tab={tab} isSelected={isSelected} onPress={press} />;
      })}
    </View>
  );
}

function TabButton({ tab, isSelected, onPress }: { tab: Tab; isSelected: boolean; onPress: () => void }) {
  const { colors } = useTheme();
  const { t } = useTranslation();
  const color = isSelected ? colors.primary : colors.mutedForeground;
  return (
    <Pressable
      role="button"
      aria-label={t(tab.labelKey)}
      {...pressed(isSelected)}
      onPress={onPress}
      className="min-h-12 min-w-11 flex-1 items-center justify-center gap-px"
    >
      <View className="h-7 w-[30px] items-center justify-center">
        <tab.icon size={21} color={color} strokeWidth={isSelected ? 2.3 : 2} />
      </View>
      {/* The dock is as high as it is; the icon above says the same. */}
      <Text maxFontSizeMultiplier={1.2} numberOfLines={1} weight={isSelected ? 'semibold' : 'medium'} color={color} className="text-[10px] leading-3">
        {t(tab.labelKey)}
      </Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  dock: { position: 'absolute', left: 0, right: 0, height: 88, pointerEvents: 'box-none' },
  capsule: { position: 'absolute', left: 16, right: 16, bottom: 0 },
  die: { position: 'absolute', bottom: 20, left: '50%', marginLeft: -32 },
});
