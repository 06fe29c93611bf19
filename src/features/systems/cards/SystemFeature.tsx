import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemAltName, gameSystemName } from '@/catalogue/gameSystemName';
import { SmallCover } from '@/catalogue/SmallCover';
import type { GameSystem } from '@/contract/gameSystem';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import { hubPath, systemCovers } from '../hubs';
import { tileColors } from '../tileColors';

/** A shortcut into the page of the system. */
export interface FeatureFacet {
  key: string;
  label: string;
  /** Of scenarios. */
  count: number;
  href: ReturnType<typeof hubPath>;
}

/** The large card of one game system. Its shortcuts lie over the card's own link, since a link holds no other one. */
export function SystemFeature({ system, facets }: { system: GameSystem; facets: readonly FeatureFacet[] }) {
  const router = useRouter();
  const { isDark } = useTheme();
  const { t } = useTranslation('scenario');
  const locale = useContentLocale();
  const name = gameSystemName(system, locale);
  const altName = gameSystemAltName(system, locale);
  const count = t('systems.modCount', { count: system.modCount });
  const tile = tileColors(system.id, isDark);
  return (
    <View
      className="overflow-hidden rounded-[18px] pt-5"
      style={{ borderCurve: 'continuous', backgroundColor: tile.background }}
    >
      <Pressable
        role="link"
        aria-label={`${name}, ${count}`}
        onPress={() => router.push(hubPath(system.id))}
        className="active:bg-black/5"
        style={StyleSheet.absoluteFill}
      />
      <View aria-hidden className="px-5" style={{ pointerEvents: 'none' }}>
        <Text weight="semibold" color={tile.muted} className="text-[11px] tracking-[1.5px] uppercase">
          {t('systems.featured')}
        </Text>
        <Text color={tile.foreground} className="mt-1 text-[24px] leading-[30px] font-extrabold">
          {name}
        </Text>
        {!!altName && (
          <Text size="sm" color={tile.muted}>
            {altName}
          </Text>
        )}
        <Text weight="bold" color={tile.foreground} className="mt-2 text-[18px]">
          {count}
        </Text>
      </View>
      <View className="mt-3 flex-row flex-wrap gap-2 px-5" style={{ pointerEvents: 'box-none' }}>
        {facets.map(({ key, label, count: ofFacet, href }) => (
          <Pressable
            key={key}
            role="link"
            hitSlop={4}
            onPress={() => router.push(href)}
            className="min-h-9 justify-center rounded-full px-3.5 active:opacity-70"
            style={{ backgroundColor: isDark ? 'rgba(255, 255, 255, 0.12)' : 'rgba(0, 0, 0, 0.08)' }}
          >
            <Text color={tile.foreground} className="text-[13px]">
              {label}
              <Text color={tile.muted} className="text-[12px]">{`  ${ofFacet}`}</Text>
            </Text>
          </Pressable>
        ))}
      </View>
      <CoverStrip covers={systemCovers(system)} />
    </View>
  );
}

const SPREAD: ViewStyle[] = [
  { left: '2%', top: 36, transform: [{ rotate: '-12deg' }] },
  { left: '21%', top: 14, transform: [{ rotate: '-4deg' }] },
  { left: '40%', top: 26, transform: [{ rotate: '4deg' }] },
  { left: '59%', top: 8, transform: [{ rotate: '9deg' }] },
  { left: '78%', top: 40, transform: [{ rotate: '14deg' }] },
];

/** The lower ends of the covers are cut by the card's edge. */
function CoverStrip({ covers }: { covers: readonly string[] }) {
  return (
    <View aria-hidden className="h-[120px]" style={{ pointerEvents: 'none' }}>
      {covers.slice(0, SPREAD.length).map((url, place) => (
        <View key={`${place} ${url}`} className="absolute" style={SPREAD[place]}>
          <SmallCover url={url} width={72} height={96} radius={8} />
        </View>
      ))}
    </View>
  );
}
