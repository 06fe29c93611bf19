import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CAN_BLEND } from '@/platform/canBlend';
import { CardPicture } from './CardPicture';

interface PrintedCoverProps {
  uri: string;
  style: StyleProp<ViewStyle>;
  dark: string;
  light: string;
}

/** A picture as if printed in two inks: its greys, none darker than the one and none lighter than the other. */
export function PrintedCover({ uri, style, dark, light }: PrintedCoverProps) {
  return (
    <View style={[{ overflow: 'hidden', isolation: 'isolate' }, style]}>
      <CardPicture url={uri} />
      {CAN_BLEND && (
        <>
          <View style={[StyleSheet.absoluteFill, { backgroundColor: '#808080', mixBlendMode: 'saturation' }]} />
          <View style={[StyleSheet.absoluteFill, { backgroundColor: dark, mixBlendMode: 'lighten' }]} />
          <View style={[StyleSheet.absoluteFill, { backgroundColor: light, mixBlendMode: 'darken' }]} />
        </>
      )}
    </View>
  );
}
