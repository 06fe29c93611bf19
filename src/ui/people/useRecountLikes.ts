import { useOutdateNamed } from '@/frame/write/outdate';

/** To be called after a like or its end: members' pages tell how many they have received. */
export function useRecountLikes() {
  const outdate = useOutdateNamed();
  return () => void outdate('user.publicProfile', 'contribution.summary')();
}
