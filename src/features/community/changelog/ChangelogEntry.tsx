import { useRouter } from 'expo-router';
import Sparkles from 'lucide-react-native/icons/sparkles';
import Wrench from 'lucide-react-native/icons/wrench';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Changelog, ChangelogItem } from '@/contract/changelog';
import { resizeImageUrl } from '@/frame/links/links';
import { useLanguageStore } from '@/i18n/languageStore';
import { useTheme } from '@/theme/ThemeContext';
import { flatCardStyle } from '@/ui/flatCardStyle';
import { useLocale } from '@/ui/format/useLocale';
import { Image } from '@/ui/Image';
import { NamedIcon } from '@/ui/NamedIcon';
import { Text } from '@/ui/Text';
import { ChangelogThanks } from './ChangelogThanks';
import { localizedText, longDate } from './changelogTexts';

interface ChangelogEntryProps {
  changelog: Changelog;
  /** The date opens the page of this update. */
  linkDate?: boolean;
}

/** What changed in the app on one day. What has a picture comes first. */
export function ChangelogEntry({ changelog, linkDate = true }: ChangelogEntryProps) {
  const { colors, isDark } = useTheme();
  // Two items of a draft may have the same number for a while.
  const items = changelog.items.map((item, index) => ({ item, key: `${index}-${item.prNumber}` }));
  const lines = items.filter(({ item }) => !item.image);
  return (
    <View className="gap-4 p-4" style={flatCardStyle(colors, isDark)}>
      <EntryHeader changelog={changelog} linkDate={linkDate} />
      {items.map(({ item, key }) => item.image && <Highlight key={key} item={item} image={item.image} />)}
      {lines.length > 0 && (
        <View className="gap-3">
          {lines.map(({ item, key }) => (
            <Line key={key} item={item} />
          ))}
        </View>
      )}
    </View>
  );
}

function EntryHeader({ changelog: { id, publishedAt, createdAt, statusId }, linkDate }: Required<ChangelogEntryProps>) {
  const router = useRouter();
  const { t } = useTranslation('forum');
  const date = (
    <Text role="heading" weight="semibold">
      {longDate(publishedAt ?? createdAt, useLocale())}
    </Text>
  );
  return (
    <View className="flex-row items-center justify-between gap-3">
      {linkDate ? (
        <Pressable
          role="link"
          hitSlop={10}
          onPress={() => router.push({ pathname: '/community/changelog/[id]', params: { id } })}
          className="shrink active:opacity-70"
        >
          {date}
        </Pressable>
      ) : (
        date
      )}
      {statusId && (
        <Pressable
          role="link"
          hitSlop={14}
          onPress={() => router.push({ pathname: '/status/[id]', params: { id: statusId } })}
          className="active:opacity-70"
        >
          <Text variant="caption">{t('changelog_view_post')}</Text>
        </Pressable>
      )}
    </View>
  );
}

/** As wide as a card on the widest phones, in pixels. */
const PICTURE_WIDTH = 1080;

function Highlight({ item, image }: { item: ChangelogItem; image: NonNullable<ChangelogItem['image']> }) {
  const aspectRatio = image.width / image.height;
  return (
    <View className="gap-2">
      <Image
        source={{ uri: resizeImageUrl(image.url, PICTURE_WIDTH, Math.round(PICTURE_WIDTH / aspectRatio)) }}
        contentFit="cover"
        recyclingKey={image.url}
        style={{ width: '100%', aspectRatio, borderRadius: 10 }}
      />
      <ItemText item={item} weight="medium" />
      {item.reporter && <ChangelogThanks reporter={item.reporter} />}
    </View>
  );
}

function Line({ item }: { item: ChangelogItem }) {
  const { colors } = useTheme();
  const { t } = useTranslation('forum');
  const Icon = item.kind === 'feat' ? Sparkles : Wrench;
  return (
    <View className="flex-row gap-3">
      <NamedIcon name={t(`changelog_kind_${item.kind}`)} className="mt-1 self-start">
        <Icon size={15} color={item.kind === 'feat' ? colors.primary : colors.mutedForeground} />
      </NamedIcon>
      <View className="flex-1 gap-1">
        <ItemText item={item} />
        {item.reporter && <ChangelogThanks reporter={item.reporter} />}
      </View>
    </View>
  );
}

function ItemText({ item, weight }: { item: ChangelogItem; weight?: 'medium' }) {
  const language = useLanguageStore((state) => state.language);
  return (
    <Text size="sm" weight={weight}>
      {localizedText(item.text, language)}
    </Text>
  );
}
