import { useLayoutEffect, useRef } from 'react';
import { Image, StyleSheet } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { expectPicture } from './pictureArrivals';

/** Fits a cover of any shape into it: no card shows more. */
const LONGEST_SIDE = 1600;

export const posterPictureUrl = (url: string) => resizeImageUrl(url, LONGEST_SIDE, LONGEST_SIDE);

/**
 * A picture of the scenario that fills its box. React Native's own, since on phones the views of the image library
 * can't be drawn into a file.
 */
export function CardPicture({ url }: { url: string }) {
  const arrive = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    arrive.current = expectPicture();
    return arrive.current;
  }, [url]);
  return (
    <Image
      source={{ uri: posterPictureUrl(url) }}
      resizeMode="cover"
      fadeDuration={0}
      onLoadEnd={() => arrive.current?.()}
      style={StyleSheet.absoluteFill}
    />
  );
}
