import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, useWindowDimensions } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemAltName, gameSystemName } from '@/catalogue/gameSystemName';
import type { GameSystem } from '@/contract/gameSystem';
import { hubPath, systemCovers } from '@/features/systems/hubs';
import { resizeImageUrl } from '@/frame/links/links';
import { useTheme } from '@/theme/ThemeContext';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';

export const TILE = { width: 176, height: 112, borderRadius: 14 };

const PASTELS = ['pastelPurple', 'pastelPeach', 'pastelGreen'] as const;

/** Where the covers lie, like cards held in a hand. */
const FAN = [
  { right: 34, bottom: -10, transform: [{ rotate: '-12deg' }] },
  { right: 18, bottom: -4, transform: [{ rotate: '-2deg' }] },
  { right: 2, bottom: -12, transform: [{ rotate: '12deg' }] },
];

interface HomeSystemTileProps {
  system: GameSystem;
  index: number;
  box: typeof TILE;
}

export function HomeSystemTile({ system, index, box }: HomeSystemTileProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('discover');
  const locale = useContentLocale();
  const name = gameSystemName(system, locale);
  const otherName = gameSystemAltName(system, locale);
  const { fontScale } = useWindowDimensions();
  // Larger letters get more of the width, or words would break. The count stays beside the covers.
  const share = (percent: number) => ({ maxWidth: `${Math.min(100, percent * fontScale)}%` }) as const;
  return (
    <Pressable
      role="button"
      onPress={() => router.push(hubPath(system.id))}
      className="overflow-hidden p-3 active:opacity-80"
      style={{ ...box, borderCurve: 'continuous', backgroundColor: colors[PASTELS[index % 3]!] }}
    >
      <Text weight="bold" numberOfLines={2} className="text-[14px] leading-[18px]" style={share(64)}>
        {name}
      </Text>
      {otherName && (
        <Text numberOfLines={1} className="mt-0.5 text-[11px] text-ink-700" style={share(60)}>
          {otherName}
        </Text>
      )}
      <Text numberOfLines={2} className="mt-auto max-w-[58%] text-[11px] text-ink-700">
        {t('home.modCount', { count: system.modCount })}
      </Text>
      {systemCovers(system)
        .slice(0, FAN.length)
        .map((url, place) => (
          <Image
            key={`${place} ${url}`}
            source={{ uri: resizeImageUrl(url, 120, 160) }}
            contentFit="cover"
            style={[{ position: 'absolute', width: 32, height: 44, borderRadius: 4 }, FAN[place]]}
          />
        ))}
    </Pressable>
  );
}
