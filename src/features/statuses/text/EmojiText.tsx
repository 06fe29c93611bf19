import type { ReactNode } from 'react';
import type { StatusEmoji } from '@/contract/status';
import { thinAccents } from '@/platform/thinAccents';
import { Image } from '@/ui/Image';

const SHORTCODE = /:(\w{2,}):/;
/** Thousands would freeze a phone. What comes after these stays written. */
const MOST_EMOJI = 200;

interface EmojiTextProps {
  text: string;
  emojis: readonly StatusEmoji[];
  size?: number;
}

/** A run of text with the custom emoji that it names. It stands inside a `Text`. */
export function EmojiText({ text, emojis, size = 18 }: EmojiTextProps): ReactNode {
  const urls = new Map(
    emojis.filter(({ url }) => /^https?:\/\//.test(url)).map(({ shortcode, url }) => [shortcode, url]),
  );
  if (!urls.size) return thinAccents(text);
  return thinAccents(text)
    .split(SHORTCODE)
    .map((piece, index) => {
      if (index % 2 === 0) return piece;
      const url = index < 2 * MOST_EMOJI ? urls.get(piece) : undefined;
      const written = `:${piece}:`;
      if (!url) return written;
      return (
        <Image
          key={index}
          alt={written}
          source={{ uri: url }}
          contentFit="contain"
          // Browsers would hang it from the line that letters stand on.
          style={{ width: size, height: size, justifyContent: 'flex-end', marginBottom: -0.2 * size }}
        />
      );
    });
}
