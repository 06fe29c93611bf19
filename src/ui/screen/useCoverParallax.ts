import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import {
  Extrapolation,
  interpolate,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';

const GRADIENT_FADE_END = 50;

interface ParallaxOptions {
  /** The share of a pull past the top by which the cover grows and the content moves. */
  pullResistance?: number;
}

/**
 * Ties a large cover picture to the scroll position of the list it opens. Scrolling draws nothing anew: all
 * styles follow one animated value.
 */
export function useCoverParallax(height = 292, { pullResistance = 0.25 }: ParallaxOptions = {}) {
  const scrollY = useSharedValue(0);

  const scrollHandler = useAnimatedScrollHandler((event) => {
    scrollY.set(event.contentOffset.y);
  });
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) =>
    scrollY.set(event.nativeEvent.contentOffset.y);

  const coverAnimatedStyle = useAnimatedStyle(() => parallaxAt(scrollY.get(), height, pullResistance).cover);
  const coverContainerStyle = useAnimatedStyle(() => parallaxAt(scrollY.get(), height, pullResistance).container);
  const listResistanceStyle = useAnimatedStyle(() => parallaxAt(scrollY.get(), height, pullResistance).list);
  const gradientAnimatedStyle = useAnimatedStyle(() => parallaxAt(scrollY.get(), height, pullResistance).gradient);

  return {
    scrollY,
    scrollHandler,
    handleScroll,
    /** For a cover that scrolls inside the list. */
    coverAnimatedStyle,
    /** For a cover that stands behind the list, … */
    coverContainerStyle,
    /** … and for what wraps that list. */
    listResistanceStyle,
    /** For the dark band behind the buttons at the top. */
    gradientAnimatedStyle,
  };
}

export function parallaxAt(y: number, height: number, pullResistance: number) {
  'worklet';
  const pull = Math.max(0, -y);
  return {
    // Scaling adds half of the pull above and below; the lift brings the upper edge back to the top.
    cover: { transform: [{ translateY: pull / -2 }, { scale: 1 + pull / height }] },
    container: { height: height + pull * pullResistance, transform: [{ translateY: Math.min(0, -y) }] },
    list: { transform: [{ translateY: pull * (pullResistance - 1) }] },
    gradient: { opacity: interpolate(y, [0, GRADIENT_FADE_END], [1, 0], Extrapolation.CLAMP) },
  };
}
