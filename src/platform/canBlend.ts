import { Platform } from 'react-native';

/** Whether `mixBlendMode` works: up to Android 9 such a view simply covers what is under it. */
export const CAN_BLEND = Number(Platform.Version) >= 29;
