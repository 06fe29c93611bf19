import type { ComponentRef, RefObject } from 'react';
import type { View } from 'react-native';
import { captureRef } from 'react-native-view-shot';

export type CapturedView = RefObject<ComponentRef<typeof View> | null>;

/** What a view shows as a PNG file of so many pixels, whatever the screen has. Gives the file's address. */
export const captureView = (view: CapturedView, size: { width: number; height: number }): Promise<string> =>
  captureRef(view, { ...size, format: 'png', result: 'tmpfile' });
