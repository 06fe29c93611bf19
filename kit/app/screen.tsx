import Bell from 'lucide-react-native/icons/bell';
import Heart from 'lucide-react-native/icons/heart';
import Share2 from 'lucide-react-native/icons/share-2';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { MascotScene } from '@/mascot/MascotScene';
import { useTheme } from '@/theme/ThemeContext';
import { IconButton } from '@/ui/IconButton';
import { FloatingBar } from '@/ui/screen/FloatingBar';
import { Screen } from '@/ui/screen/Screen';
import { ScreenHalo } from '@/ui/screen/ScreenHalo';
import { useCoverParallax } from '@/ui/screen/useCoverParallax';
import { Text } from '@/ui/Text';

const COVER = 292;

/** A whole screen: title bar, a cover that moves with the page, the glow, and buttons that float over its foot. */
export default function ScreenPage() {
  const { colors } = useTheme();
  const { scrollHandler, coverAnimatedStyle } = useCoverParallax(COVER);
  return (
    <Screen
      title="The Lighthouse"
      right={
        <IconButton aria-label="Notifications">
          <Bell size={20} color={colors.foreground} />
        </IconButton>
      }
    >
      <Animated.ScrollView onScroll={scrollHandler} scrollEventThrottle={16} contentContainerStyle={{ paddingBottom: 92 }}>
        <Animated.View style={[{ height: COVER }, coverAnimatedStyle]}>
          <MascotScene name="cover" style={{ height: COVER }} />
        </Animated.View>
        <View className="gap-3 p-4">
          <ScreenHalo />
          {Array.from({ length: 20 }, (_, index) => (
            <Text key={index}>{index + 1}. The keeper has not answered for three nights.</Text>
          ))}
        </View>
      </Animated.ScrollView>
      <FloatingBar className="h-14">
        <IconButton aria-label="Like">
          <Heart size={20} color={colors.ink500} />
        </IconButton>
        <IconButton aria-label="Share">
          <Share2 size={20} color={colors.ink500} />
        </IconButton>
      </FloatingBar>
    </Screen>
  );
}
