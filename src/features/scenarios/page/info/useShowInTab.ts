import { useRouter } from 'expo-router';

/** Goes to the scenario tab, to the scenarios that a keyword or a filter finds. */
export function useShowInTab() {
  const router = useRouter();
  return (params: { keyword: string; sortKey: string } | { language: string }) =>
    // The time makes the tab apply the same choice again, if it was taken back there.
    router.dismissTo({ pathname: '/scenario', params: { ...params, opened: String(Date.now()) } });
}
