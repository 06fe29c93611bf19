import { useIsFocused } from 'expo-router';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SECOND_TAP } from './useHasJustChanged';

/** Over a screen: when it has just come to the front, the second of two quick taps means nothing there. */
export const SecondTapShield = () => useIsFocused() && <Shield />;

/** No tap has led to the screen that the app opens with. */
let isAtStart = true;

function Shield() {
  const [isUp, setIsUp] = useState(!isAtStart);
  useEffect(() => {
    isAtStart = false;
    const timer = setTimeout(() => setIsUp(false), SECOND_TAP);
    return () => clearTimeout(timer);
  }, []);
  return isUp && <View testID="second-tap-shield" collapsable={false} style={styles.fill} />;
}

const styles = StyleSheet.create({ fill: { position: 'absolute', inset: 0 } });
