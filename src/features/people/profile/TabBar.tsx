import { useRef, type ComponentRef } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';
import { useTheme } from '@/theme/ThemeContext';
import { SideScroll } from '@/ui/lists/SideScroll';
import { Text } from '@/ui/Text';
import { PROFILE_TABS, type ProfileTab } from '../profileTabs';

interface TabBarProps {
  active: ProfileTab;
  onChange: (tab: ProfileTab) => void;
}

/** Where it is wider than the screen, the open tab comes into sight with its neighbours. */
export function TabBar({ active, onChange }: TabBarProps) {
  const { colors } = useTheme();
  const { t } = useTranslation('people');
  const bar = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef<Partial<Record<ProfileTab, number>>>({});
  const reveal = (tab: ProfileTab, animated: boolean) =>
    bar.current?.scrollTo({ x: Math.max(0, (places.current[tab] ?? 0) - 96), animated });
  return (
    <View role="tablist" className="mt-3 border-b bg-background" style={{ borderColor: colors.line }}>
      <SideScroll
        ref={bar}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={{ flexGrow: 1, justifyContent: 'space-between', paddingHorizontal: 11 }}
      >
        {PROFILE_TABS.map(({ key, labelKey }) => {
          const isActive = key === active;
          return (
            <Pressable
              key={key}
              role="tab"
              aria-selected={isActive}
              onLayout={({ nativeEvent }) => {
                places.current[key] = nativeEvent.layout.x;
                if (isActive) reveal(key, false);
              }}
              onPress={() => {
                reveal(key, true);
                onChange(key);
              }}
              className="h-11 justify-end px-[5px] active:opacity-70"
            >
              <Text
                weight={isActive ? 'bold' : 'normal'}
                color={isActive ? colors.ink900 : colors.ink400}
                className="border-b-2 pb-2 text-[15px]"
                style={{ borderColor: isActive ? colors.primary : 'transparent' }}
              >
                {t(labelKey)}
              </Text>
            </Pressable>
          );
        })}
      </SideScroll>
    </View>
  );
}
