import { View } from 'react-native';
import { resizeImageUrl } from '@/frame/links';
import { MascotScene } from '@/mascot/MascotScene';
import { Image } from '@/ui/Image';

interface ScenarioCoverProps {
  url?: string | null;
  width: number;
  height: number;
}

/** The small cover beside a scenario's name. */
export function ScenarioCover({ url, width, height }: ScenarioCoverProps) {
  return (
    <View className="overflow-hidden rounded-md bg-muted" style={{ width, height }}>
      {url ? (
        <Image
          source={{ uri: resizeImageUrl(url, width * 3, height * 3) }}
          contentFit="cover"
          recyclingKey={url}
          style={{ width, height }}
        />
      ) : (
        <MascotScene name="cover" className="h-full w-full" />
      )}
    </View>
  );
}
