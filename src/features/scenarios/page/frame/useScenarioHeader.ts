import { useState } from 'react';
import { Extrapolation, interpolate, useAnimatedReaction, useAnimatedStyle } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { useCoverParallax } from '@/ui/screen/useCoverParallax';
import { PAGE_COVER_HEIGHT } from './PageCover';

const FADE = [PAGE_COVER_HEIGHT - 120, PAGE_COVER_HEIGHT - 56];
const HALF_WAY = PAGE_COVER_HEIGHT - 88;

/** Ties cover and headers to the scroll position. A component with this draws anew only when the header changes. */
export function useScenarioHeader() {
  const { scrollY, scrollHandler, coverAnimatedStyle, gradientAnimatedStyle } = useCoverParallax(PAGE_COVER_HEIGHT);
  const [headerSolid, setHeaderSolid] = useState(false);

  const solidHeaderStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), FADE, [0, 1], Extrapolation.CLAMP),
  }));
  const overlayButtonsStyle = useAnimatedStyle(() => ({
    opacity: interpolate(scrollY.get(), FADE, [1, 0], Extrapolation.CLAMP),
  }));
  useAnimatedReaction(
    () => scrollY.get() > HALF_WAY,
    (isSolid, wasSolid) => {
      if (isSolid !== (wasSolid ?? false)) scheduleOnRN(setHeaderSolid, isSolid);
    },
  );

  return {
    scrollHandler,
    coverAnimatedStyle,
    gradientAnimatedStyle,
    solidHeaderStyle,
    overlayButtonsStyle,
    /** The solid header counts; until then the buttons over the cover do. */
    headerSolid,
  };
}
