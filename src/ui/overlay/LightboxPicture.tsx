import type { ImageLoadEventData } from 'expo-image';
import { useState } from 'react';
import { View } from 'react-native';
import { Image } from '../Image';

/** Black and white ink both show on it. */
const GROUND = '#9ca3af';

interface LightboxPictureProps {
  url: string;
  /** The address of a small one that people have just seen: it stands there until the large one has come. */
  preview?: string;
  alt?: string;
  /** The room that the picture may fill. */
  width: number;
  height: number;
}

/** A picture over the whole screen. Behind a see-through one lies a ground: dark ink would be lost on the black. */
export function LightboxPicture({ url, preview = url, alt, width, height }: LightboxPictureProps) {
  const [ratio, setRatio] = useState(0);
  const [hasCome, setHasCome] = useState(false);
  const ground = { width: Math.min(width, height * ratio), height: Math.min(height, width / ratio) };
  const measure = ({ source }: ImageLoadEventData) => setRatio(source.width / source.height);
  const look = { contentFit: 'contain', style: { position: 'absolute', width, height } } as const;
  return (
    <View className="items-center justify-center" style={{ width, height }}>
      {ratio > 0 && <View style={{ ...ground, backgroundColor: GROUND }} />}
      {preview !== url && !hasCome && <Image {...look} source={{ uri: preview }} onLoad={measure} />}
      <Image
        {...look}
        source={{ uri: url }}
        alt={alt}
        onLoad={(event) => {
          measure(event);
          setHasCome(true);
        }}
      />
    </View>
  );
}
