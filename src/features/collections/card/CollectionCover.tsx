import Layers from 'lucide-react-native/icons/layers';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';

interface CollectionCoverProps {
  url: string;
  /** Of the drawing that stands in for a missing cover. */
  iconSize: number;
  style: StyleProp<ViewStyle>;
}

/** The own cover only, with the card's upper corners. */
export function CollectionCover({ url, iconSize, style }: CollectionCoverProps) {
  const { colors } = useTheme();
  return (
    <View className="w-full items-center justify-center overflow-hidden rounded-t-2xl bg-muted" style={style}>
      {url ? (
        <Image
          source={{ uri: url }}
          contentFit="cover"
          transition={200}
          recyclingKey={url}
          style={{ width: '100%', height: '100%' }}
        />
      ) : (
        <Layers size={iconSize} color={colors.mutedForeground} />
      )}
    </View>
  );
}
