import { useState } from 'react';
import { View } from 'react-native';
import type { StatusAttachment } from '@/contract/status';
import { MediaGrid } from './MediaGrid';
import { mediaKind } from './mediaKind';
import { MediaLightbox } from './MediaLightbox';
import { StatusAudio } from './StatusAudio';

const MOST_TILES = 4;

interface StatusMediaProps {
  attachments: readonly StatusAttachment[];
  /** Hides pictures until somebody asks for them. */
  sensitive: boolean;
}

/** What is attached to a post: pictures and films as a grid, sounds as rows. */
export function StatusMedia({ attachments, sensitive }: StatusMediaProps) {
  // Hardly any picture of a list is ever opened: no viewer is made until then.
  const [opened, setOpened] = useState<number>();
  const [isOpen, setOpen] = useState(false);
  const sounds = attachments.filter((item) => mediaKind(item) === 'audio');
  const tiles = attachments
    .filter((item) => mediaKind(item) === 'image' || mediaKind(item) === 'video')
    .slice(0, MOST_TILES);
  if (!tiles.length && !sounds.length) return null;
  return (
    <View className="mt-2.5 gap-2">
      {tiles.length > 0 && (
        <MediaGrid
          media={tiles}
          sensitive={sensitive}
          onOpen={(index) => {
            setOpened(index);
            setOpen(true);
          }}
        />
      )}
      {sounds.map((item, index) => (
        <StatusAudio key={index} item={item} />
      ))}
      {opened !== undefined && (
        <MediaLightbox media={tiles} index={opened} visible={isOpen} onClose={() => setOpen(false)} />
      )}
    </View>
  );
}
