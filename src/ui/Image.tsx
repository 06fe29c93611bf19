import { Image as PlainImage, type ImageProps } from 'expo-image';
import { useEffect, useRef, useState } from 'react';

const PAUSES = [3_000, 10_000, 30_000, 60_000];

/** A picture from the network. On a poor line one may fail to come: it is asked for again, after longer and longer. */
export function Image({ onLoad, onError, alt = '', ...props }: ImageProps) {
  const [attempt, setAttempt] = useState(0);
  const failures = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <PlainImage
      key={attempt}
      // Not as `alt`, which the library (58.0) loses in browsers; there an unnamed picture is read out by its address.
      accessibilityLabel={alt}
      {...props}
      onLoad={(event) => {
        failures.current = 0;
        onLoad?.(event);
      }}
      onError={(event) => {
        const pause = PAUSES[failures.current];
        failures.current += 1;
        if (pause) timer.current = setTimeout(() => setAttempt((current) => current + 1), pause);
        onError?.(event);
      }}
    />
  );
}
