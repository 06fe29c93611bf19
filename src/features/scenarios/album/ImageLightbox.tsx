import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { FlatList, Pressable, useWindowDimensions, View } from 'react-native';
import { Image } from '@/ui/Image';
import { Overlay } from '@/ui/overlay/Overlay';
import { PageStatusBar } from '@/ui/screen/PageStatusBar';
import { Text } from '@/ui/Text';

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
    <Overlay
      visible={index !== null}
      onClose={onClose}
      placement="center"
      label={t('detail.open_image', { index: first + 1 })}
      style={FULL_SCREEN}
    >
      <Pages key={first} urls={urls} first={first} onClose={onClose} />
    </Overlay>
  );
}

const FULL_SCREEN = { width: '100%', height: '100%', maxHeight: '100%', backgroundColor: 'rgba(0, 0, 0, 0.95)' } as const;

function Pages({ urls, first, onClose }: { urls: string[]; first: number; onClose: () => void }) {
  const { width, height } = useWindowDimensions();
  const [page, setPage] = useState(first);
  const { t } = useTranslation('scenario');
  return (
    <>
      <PageStatusBar isOverCover />
      <FlatList
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        data={urls}
        keyExtractor={(_, position) => String(position)}
        initialScrollIndex={first}
        getItemLayout={(_, position) => ({ length: width, offset: width * position, index: position })}
        scrollEventThrottle={64}
        onScroll={({ nativeEvent }) => setPage(Math.round(nativeEvent.contentOffset.x / width))}
        renderItem={({ item, index }) => (
          <Pressable
            role="img"
            aria-label={t('detail.open_image', { index: index + 1 })}
            onPress={onClose}
            className="justify-center"
            style={{ width, height }}
          >
            <Image source={{ uri: item }} contentFit="contain" style={{ width, height: height * 0.85 }} />
          </Pressable>
        )}
      />
      {urls.length > 1 && (
        <Text className="absolute top-safe-offset-[18px] left-5 text-[14px] text-white tabular-nums">
          {page + 1} / {urls.length}
        </Text>
      )}
      <CloseButton onPress={onClose} />
    </>
  );
}

function CloseButton({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation('scenario');
  return (
    <View className="absolute top-safe-offset-[10px] right-4">
      <Pressable
        role="button"
        aria-label={t('detail.close_image')}
        hitSlop={12}
        onPress={onPress}
        className="rounded-full bg-white/15 p-2 active:opacity-70"
      >
        <X size={22} color="#ffffff" />
      </Pressable>
    </View>
  );
}
