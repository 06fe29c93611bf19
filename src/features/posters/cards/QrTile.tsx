import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { px } from './measures';

interface QrTileProps {
  value: string;
  /** All measures are in pixels of the saved picture. */
  size: number;
  dark: string;
  light: string;
  padding?: number;
  radius?: number;
}

export function QrTile({ value, size, dark, light, padding = 0, radius = 0 }: QrTileProps) {
  return (
    <View style={{ backgroundColor: light, padding: px(padding), borderRadius: px(radius) }}>
      <QRCode value={value} size={px(size)} color={dark} backgroundColor={light} ecl="M" quietZone={0.06 * px(size)} />
    </View>
  );
}
