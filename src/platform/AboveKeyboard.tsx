import type { ComponentProps } from 'react';
import type { View } from 'react-native';
import { useReanimatedKeyboardAnimation } from 'react-native-keyboard-controller';
import Animated, { useAnimatedStyle } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const GAP = 8;

/**
 * A bar at the end of the screen that keeps clear of the system's own bar there. Above the keyboard it needs no such
 * room, which goes behind the keyboard.
 */
export function AboveKeyboard({ style, ...props }: ComponentProps<typeof View>) {
  const { bottom } = useSafeAreaInsets();
  const { progress } = useReanimatedKeyboardAnimation();
  const sunk = useAnimatedStyle(() => ({ marginBottom: -Math.max(0, bottom - GAP) * progress.get() }));
  return <Animated.View style={[style, sunk]} {...props} />;
}
