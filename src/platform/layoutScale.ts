import { PixelRatio } from 'react-native';

/**
 * How large a pixel of a saved picture is laid out, in points: as one of the phone's own, since the picture is taken from
 * the screen's pixels and would be soft if there were fewer.
 */
export const LAYOUT_SCALE = 1 / PixelRatio.get();
