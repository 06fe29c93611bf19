import type { ViewStyle } from 'react-native';

/** Takes the closed menu out of reach. On the phone it is so by lying outside the screen. */
export const closedDrawerStyle: ViewStyle = {};
