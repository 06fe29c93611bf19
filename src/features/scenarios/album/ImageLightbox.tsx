import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable } from 'react-native';
import { Lightbox } from '@/ui/overlay/Lightbox';
import { LightboxPicture } from '@/ui/overlay/LightboxPicture';

interface ImageLightboxProps {
  urls: string[];
  /** The picture to begin with; null while closed. */
  index: number | null;
  onClose: () => void;
}

export function ImageLightbox({ urls, index, onClose }: ImageLightboxProps) {
  // What was open stays while it fades.
  const [first, setFirst] = useState(0);
  const { t } = useTranslation('scenario');
  if (index !== null && index !== first) setFirst(index);
  return (
    <Lightbox
      items={urls}
      index={first}
      visible={index !== null}
      onClose={onClose}
      label={t('detail.open_image', { index: first + 1 })}
      closeLabel={t('detail.close_image')}
      showsPage
    >
      {(url, page) => (
        <Pressable
          role="img"
          aria-label={t('detail.open_image', { index: page.index + 1 })}
          onPress={onClose}
          className="flex-1 justify-center"
        >
          <LightboxPicture url={url} width={page.width} height={page.height * 0.85} />
        </Pressable>
      )}
    </Lightbox>
  );
}
