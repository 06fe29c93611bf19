/*
 * Draws a word inside two tilted rings, in the largest listed size that suits the inner one.
 */
import { View } from 'react-native';
import { CardText } from '../CardText';
import { fitTitle, px, SERIF } from '../measures';

/** Pressed onto the receipt by hand, and never quite straight. */
export function Stamp({ word, color }: { word: string; color: string }) {
  // Shared by both rings. The inner one has 140 - 2 × 1.5 - 2 × 8 = 121 pixels for the word, just
  // above the 118 it is fitted to. Four wide letters get 28.
  const ring = { alignItems: 'center', justifyContent: 'center', borderColor: color, borderRadius: px(80) } as const;
  return (
    <View
      style={[ring, { width: px(160), height: px(160), borderWidth: px(4), opacity: 0.88, transform: [{ rotate: '-12deg' }] }]}
    >
      <View style={[ring, { width: px(140), height: px(140), borderWidth: px(1.5), padding: px(8) }]}>
        <CardText size={fitTitle(word, 118, 2, [34, 28, 24, 20])} family={SERIF} leading={1.1} align="center" color={color}>
          {word}
        </CardText>
      </View>
    </View>
  );
}
