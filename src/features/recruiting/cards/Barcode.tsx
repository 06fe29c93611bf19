import Svg, { Path } from 'react-native-svg';

interface BarcodeProps {
  /** The same text always gives the same bars. */
  seed: string;
  /** In points. */
  width: number;
  height: number;
  color: string;
}

/** Only an ornament: no reader would find a number in it. */
export function Barcode({ seed, width, height, color }: BarcodeProps) {
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`}>
      <Path d={barsPath(seed, width, height)} fill={color} />
    </Svg>
  );
}

/** Each bar is followed by a gap of its own width. */
export function barsPath(seed: string, width: number, height: number) {
  const weights = [...seed.repeat(3)].map((character) => 1 + (character.charCodeAt(0) % 4));
  const unit = width / (2 * weights.reduce((sum, weight) => sum + weight, 0));
  let x = 0;
  return weights
    .map((weight) => {
      const bar = `M${x} 0h${weight * unit}v${height}h${-weight * unit}z`;
      x += 2 * weight * unit;
      return bar;
    })
    .join('');
}
