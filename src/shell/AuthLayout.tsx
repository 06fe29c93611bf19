import { Stack } from 'expo-router';
import { SecondTapShield } from '@/ui/SecondTapShield';
import { openOnce } from './openOnce';

export function AuthLayout() {
  return (
    <Stack
      UNSTABLE_router={openOnce}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => (
        <>
          {children}
          <SecondTapShield />
        </>
      )}
    />
  );
}
