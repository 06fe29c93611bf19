import { Tabs } from 'expo-router/js-tabs';
import { ScreenQueries } from '@/frame/api/ScreenQueries';
import { DiceDock } from './dock/DiceDock';

export function TabLayout() {
  return (
    <Tabs
      screenLayout={({ children }) => <ScreenQueries>{children}</ScreenQueries>}
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <DiceDock {...props} />}
    >
      <Tabs.Screen name="index" />
      <Tabs.Screen name="scenario" />
      <Tabs.Screen name="plaza" />
      <Tabs.Screen name="profile" />
    </Tabs>
  );
}
