import { View } from 'react-native';
import QRCode from 'react-native-qrcode-svg';
import { px } from './measures';

const QUIET = 0.06;
/** Smaller squares are lost on their way through networks and screens. */
const SMALLEST_SQUARE = 2.5;

interface QrTileProps {
  value: string;
  /** All measures are in pixels of the saved picture. A long text takes more room. */
  size: number;
  dark: string;
  light: string;
  padding?: number;
  radius?: number;
}

export function QrTile({ value, size, dark, light, padding = 0, radius = 0 }: QrTileProps) {
  const side = px(codeSide(value, size));
  return (
    <View style={{ backgroundColor: light, padding: px(padding), borderRadius: px(radius) }}>
      <QRCode value={value} size={side} color={dark} backgroundColor={light} ecl="M" quietZone={QUIET * side} />
    </View>
  );
}

/** How wide the code gets whose text may be too long for its size. */
export const codeSide = (value: string, size: number) =>
  Math.max(size, (squaresOf(value) * SMALLEST_SQUARE) / (1 - 2 * QUIET));

/** About how many squares one side of the code has. */
const squaresOf = (value: string) => Math.sqrt(17 * new TextEncoder().encode(value).length) + 2;
