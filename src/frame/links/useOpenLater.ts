import { useNavigation, useRouter } from 'expo-router';
import { appHref } from './links';

/** Opens a page that had to be waited for. Who has left the screen in the meantime stays where they went. */
export function useOpenLater() {
  const navigation = useNavigation();
  const router = useRouter();
  return (path: string) => {
    if (navigation.isFocused()) router.push(appHref(path));
  };
}
