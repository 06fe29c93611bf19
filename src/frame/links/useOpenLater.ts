import { useNavigation, useRouter, type Href } from 'expo-router';

/** Opens a page that had to be waited for. Who has left the screen in the meantime stays where they went. */
export function useOpenLater() {
  const navigation = useNavigation();
  const router = useRouter();
  return (href: Href) => {
    if (navigation.isFocused()) router.push(href);
  };
}
