import { useNavigation } from 'expo-router';
import type { BottomTabNavigationProp } from 'expo-router/js-tabs';
import type { ParamListBase } from 'expo-router/react-navigation';
import { useEffect, type RefObject } from 'react';

/** A list or a scroll view. */
interface Scrollable {
  scrollToOffset?(place: { offset: number; animated: boolean }): void;
  scrollTo?(place: { y: number; animated: boolean }): void;
}

/** For the screen of a tab: each press of its tab takes it back to the top, the one that switches to it too. */
export function useTabScrollToTop(ref: RefObject<Scrollable | null>) {
  const navigation = useNavigation<BottomTabNavigationProp<ParamListBase>>();
  useEffect(
    () =>
      navigation.addListener('tabPress', () => {
        const scrollable = ref.current;
        if (scrollable?.scrollToOffset) scrollable.scrollToOffset({ offset: 0, animated: true });
        else scrollable?.scrollTo?.({ y: 0, animated: true });
      }),
    [navigation, ref],
  );
}
