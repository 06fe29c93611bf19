import mark from '@assets/orvanel-mark.png';
import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  Easing,
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useRoll } from './useRoll';

const WOBBLE = { duration: 700, easing: Easing.inOut(Easing.ease) };

/** Rolls for a scenario: a random one opens. */
export function RollButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const wobble = useSharedValue(0);
  const { isRolling, roll } = useRoll();

  const press = () => {
    wobble.set(0);
    wobble.set(withTiming(1, WOBBLE));
    roll();
  };

  const turn = useAnimatedStyle(() => {
    const degrees = interpolate(wobble.get(), [0, 0.25, 0.55, 0.8, 1], [0, -24, 18, -8, 0]);
    return { transform: [{ rotate: `${degrees}deg` }] };
  });

  return (
    <Pressable
      role="button"
      aria-label={t('home.rollRandom')}
      aria-disabled={isRolling}
      disabled={isRolling}
      onPress={press}
      style={({ pressed }) => [
        styles.button,
        style,
        { opacity: isRolling ? 0.65 : pressed ? 0.78 : 1, transform: [{ scale: pressed ? 0.94 : 1 }] },
      ]}
    >
      <Animated.View style={turn}>
        <Image source={mark} accessibilityLabel="" contentFit="contain" style={styles.mark} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 56, height: 56 },
});
