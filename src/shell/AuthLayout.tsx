import { Stack } from 'expo-router';
import { openOnce } from './openOnce';

export function AuthLayout() {
  return <Stack UNSTABLE_router={openOnce} screenOptions={{ headerShown: false }} />;
}
