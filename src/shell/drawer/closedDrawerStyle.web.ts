import type { ViewStyle } from 'react-native';

/** Keeps the Tab key and screen readers out of the closed menu, once it has slid out of sight. */
export const closedDrawerStyle = { visibility: 'hidden', transition: 'visibility 0.3s' } as ViewStyle;
