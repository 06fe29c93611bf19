import { useRouter } from 'expo-router';

/** What the scenario tab understands of a link; all of it as text. */
type Choice = Partial<Record<'keyword' | 'system' | 'tag' | 'tagsMode' | 'language' | 'sortKey', string>>;

/** Goes to the scenario tab, to the scenarios that a keyword or filters find. */
export function useShowInTab() {
  const router = useRouter();
  return (choice: Choice) =>
    // The time makes the tab apply the same choice again, if it was taken back there.
    router.dismissTo({ pathname: '/scenario', params: { ...choice, opened: String(Date.now()) } });
}
