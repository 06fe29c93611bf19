import mark from '@assets/orvanel-mark.png';
import { Image } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Animated, Easing, Platform, Pressable, StyleSheet, type StyleProp, type ViewStyle } from 'react-native';
import { useReducedMotion } from '@/mascot/useReducedMotion';
import { useRoll } from './useRoll';

const WOBBLE = {
  toValue: 1,
  duration: 700,
  easing: Easing.inOut(Easing.ease),
  useNativeDriver: Platform.OS !== 'web',
};
const TURN = {
  inputRange: [0, 0.25, 0.55, 0.8, 1],
  outputRange: ['0deg', '-24deg', '18deg', '-8deg', '0deg'],
};

/** Rolls for a scenario: a random one opens. */
export function RollButton({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  const [wobble] = useState(() => new Animated.Value(0));
  const isStill = useReducedMotion();
  const { isRolling, roll } = useRoll();

  const press = () => {
    wobble.setValue(0);
    if (!isStill) Animated.timing(wobble, WOBBLE).start();
    roll();
  };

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
      <Animated.View style={{ transform: [{ rotate: wobble.interpolate(TURN) }] }}>
        <Image source={mark} accessibilityLabel="" contentFit="contain" style={styles.mark} />
      </Animated.View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  button: { width: 64, height: 64, alignItems: 'center', justifyContent: 'center' },
  mark: { width: 56, height: 56 },
});
