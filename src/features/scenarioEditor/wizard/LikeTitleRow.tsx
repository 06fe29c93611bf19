import { useRouter } from 'expo-router';
import ExternalLink from 'lucide-react-native/icons/external-link';
import { Pressable, View } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { gameSystemName } from '@/catalogue/gameSystemName';
import { SmallCover } from '@/catalogue/SmallCover';
import type { ModListItem } from '@/contract/mod';
import { useTheme } from '@/theme/ThemeContext';
import { nameInLine } from '@/ui/format/nameInLine';
import { Text } from '@/ui/Text';

/** Opens over the wizard, which is as it was when people come back. */
export function LikeTitleRow({ scenario }: { scenario: ModListItem }) {
  const { _id, title, coverUrl, author, gameSystem } = scenario;
  const router = useRouter();
  const { colors } = useTheme();
  const system = gameSystemName(gameSystem, useContentLocale());
  return (
    <Pressable
      role="link"
      onPress={() => router.push({ pathname: '/scenario/[id]', params: { id: _id } })}
      className="flex-row items-center gap-3 rounded-xl border border-border bg-card p-2.5 active:opacity-80"
      style={{ borderCurve: 'continuous' }}
    >
      <SmallCover url={coverUrl} width={36} height={48} missing="box" />
      <View className="flex-1 gap-0.5">
        <Text size="sm" weight="semibold" numberOfLines={1}>
          {title}
        </Text>
        <Text size="xs" numberOfLines={1} className="text-muted-foreground">
          {[nameInLine(author.nickName), system].filter(Boolean).join(' · ')}
        </Text>
      </View>
      <ExternalLink size={15} color={colors.mutedForeground} />
    </Pressable>
  );
}
