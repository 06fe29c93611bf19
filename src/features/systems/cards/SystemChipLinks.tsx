import { useRouter } from 'expo-router';
import { Pressable, View } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemName } from '@/catalogue/gameSystemName';
import type { GameSystem } from '@/contract/gameSystem';
import { Text } from '@/ui/Text';
import { hubPath } from '../hubs';

/** Game systems with few scenarios. */
export function SystemChipLinks({ systems }: { systems: readonly GameSystem[] }) {
  const router = useRouter();
  const locale = useContentLocale();
  return (
    <View className="flex-row flex-wrap gap-2">
      {systems.map((system) => (
        <Pressable
          key={system.id}
          role="link"
          hitSlop={4}
          onPress={() => router.push(hubPath(system.id))}
          className="min-h-9 flex-row items-center gap-1.5 rounded-full bg-muted px-3.5 py-1.5 active:opacity-70"
        >
          <Text size="sm" className="shrink text-ink-700">
            {gameSystemName(system, locale)}
          </Text>
          <Text variant="caption">{system.modCount}</Text>
        </Pressable>
      ))}
    </View>
  );
}
