import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { HelpWantedKind, HelpWantedMod } from '@/contract/contribution';
import { resizeImageUrl } from '@/frame/links/links';
import { useTheme } from '@/theme/ThemeContext';
import { Button } from '@/ui/Button';
import { Image } from '@/ui/Image';
import { Text } from '@/ui/Text';

const COVER = { width: 40, height: 56, borderRadius: 4 };

interface HelpWantedRowProps {
  mod: HelpWantedMod;
  kind: HelpWantedKind;
}

/** A scenario that lacks something, with the way to add it. */
export function HelpWantedRow({ mod: { _id: id, title, coverUrl, markCount, rateCount }, kind }: HelpWantedRowProps) {
  const router = useRouter();
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const isReview = kind === 'noReview';
  const mend = () =>
    isReview
      ? router.push({ pathname: '/rate/create', params: { modId: id } })
      : router.push({ pathname: '/scenario/[id]/edit', params: { id } });
  return (
    <View className="flex-row items-center gap-3 border-b border-border py-3">
      <Pressable
        role="link"
        onPress={() => router.push({ pathname: '/scenario/[id]', params: { id } })}
        className="min-w-0 flex-1 flex-row items-center gap-3 active:opacity-70"
      >
        {coverUrl ? (
          <Image
            source={{ uri: resizeImageUrl(coverUrl, 120, 168) }}
            contentFit="cover"
            recyclingKey={id}
            style={COVER}
          />
        ) : (
          <View style={[COVER, { backgroundColor: colors.tint10 }]} />
        )}
        <View className="min-w-0 flex-1 gap-0.5">
          <Text weight="medium" numberOfLines={1}>
            {title}
          </Text>
          <Text variant="caption">
            {t('community_help_counts', { marks: markCount, rates: rateCount, count: rateCount })}
          </Text>
        </View>
      </Pressable>
      <Button variant="outline" size="sm" onPress={mend}>
        {t(isReview ? 'community_help_action_rate' : 'community_help_action_edit')}
      </Button>
    </View>
  );
}
