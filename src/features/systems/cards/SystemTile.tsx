import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, useWindowDimensions, View, type StyleProp, type ViewStyle } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemAltName, gameSystemName } from '@/catalogue/gameSystemName';
import { SmallCover } from '@/catalogue/SmallCover';
import type { GameSystem } from '@/contract/gameSystem';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { hubPath, systemCovers } from '../hubs';
import { tileColors } from '../tileColors';

/** A game system in its colour, with some of its covers. Its width comes from outside. */
export function SystemTile({ system, style }: { system: GameSystem; style?: StyleProp<ViewStyle> }) {
  const router = useRouter();
  const { isDark } = useTheme();
  const { t } = useTranslation('scenario');
  const locale = useContentLocale();
  const altName = gameSystemAltName(system, locale);
  const tile = tileColors(system.id, isDark);
  const { fontScale } = useWindowDimensions();
  return (
    <Pressable
      role="link"
      onPress={() => router.push(hubPath(system.id))}
      className="min-h-28 overflow-hidden rounded-[14px] p-3.5 active:opacity-80"
      style={[{ borderCurve: 'continuous', backgroundColor: tile.background }, style]}
    >
      <CoverFan covers={systemCovers(system)} />
      {/* 64 % of the tile, of which the padding takes some, and more for larger letters: "Shinobigami" stays whole. */}
      <Text
        weight="bold"
        color={tile.foreground}
        className="text-[15px] leading-5"
        style={{ maxWidth: `${Math.min(100, 78 * fontScale)}%` }}
      >
        {gameSystemName(system, locale)}
      </Text>
      {!!altName && (
        // The room is the box's: in browsers a text of limited lines takes all there is.
        <View className="mt-0.5 max-w-[60%]">
          <Text color={tile.muted} numberOfLines={2} className="text-[11px] leading-[14px]">
            {altName}
          </Text>
        </View>
      )}
      <View className="min-h-2 flex-1" />
      <Text color={tile.muted} className="max-w-[60%] text-[12px] text-balance">
        {t('systems.modCount', { count: system.modCount })}
      </Text>
    </Pressable>
  );
}

/** Where the covers lie, like cards held in a hand. */
const FAN = [
  { right: 30, bottom: 2, transform: [{ rotate: '-12deg' }] },
  { right: 14, bottom: 8, transform: [{ rotate: '-2deg' }] },
  { right: 0, bottom: 0, transform: [{ rotate: '12deg' }] },
];

function CoverFan({ covers }: { covers: readonly string[] }) {
  return (
    <View
      aria-hidden
      className="absolute -right-1.5 -bottom-3.5 h-[70px] w-[78px]"
      style={{ pointerEvents: 'none' }}
    >
      {covers.slice(0, FAN.length).map((url, place) => (
        <View key={`${place} ${url}`} className="absolute" style={FAN[place]}>
          <SmallCover url={url} width={40} height={53} radius={4} />
        </View>
      ))}
    </View>
  );
}
