import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { resizeImageUrl } from '@/frame/links/links';
import { expectPicture } from './pictureArrivals';

/** Fits a cover of any shape into it: no card shows more. */
const LONGEST_SIDE = 1600;
const FIRST_PAUSE = 3_000;

export const posterPictureUrl = (url: string) => resizeImageUrl(url, LONGEST_SIDE, LONGEST_SIDE);

/**
 * A picture of the scenario that fills its box. React Native's own, since on phones the views of the image library
 * can't be drawn into a file. On a poor line it is asked for again, after longer and longer.
 */
export function CardPicture({ url }: { url: string }) {
  const [attempt, setAttempt] = useState(0);
  const [hasFailed, setHasFailed] = useState(false);
  useEffect(() => {
    if (!hasFailed) return;
    const timer = setTimeout(() => {
      setHasFailed(false);
      setAttempt((current) => current + 1);
    }, FIRST_PAUSE * 3 ** attempt);
    return () => clearTimeout(timer);
  }, [hasFailed, attempt]);
  const arrive = useRef<() => void>(undefined);
  useLayoutEffect(() => {
    arrive.current = expectPicture();
    return arrive.current;
  }, [url, attempt]);
  return (
    <Image
      key={`${url} ${attempt}`}
      source={{ uri: posterPictureUrl(url) }}
      resizeMode="cover"
      fadeDuration={0}
      onError={() => setHasFailed(true)}
      onLoadEnd={() => arrive.current?.()}
      style={StyleSheet.absoluteFill}
    />
  );
}
