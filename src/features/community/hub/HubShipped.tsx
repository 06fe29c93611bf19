import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { Changelog, ChangelogItem } from '@/contract/changelog';
import { useLanguageStore } from '@/i18n/languageStore';
import { useLocale } from '@/ui/format/useLocale';
import { Skeleton } from '@/ui/Skeleton';
import { Text } from '@/ui/Text';
import { ChangelogThanks } from '../changelog/ChangelogThanks';
import { localizedText, shortDate } from '../changelog/changelogTexts';
import { useLatestChangelogs } from '../changelog/queries';
import { CardError } from './CardError';
import { HubCard } from './HubCard';
import { Muted } from './Muted';

/** What is new in the app. */
export function HubShipped() {
  const { t } = useTranslation('forum');
  const { data, isPending, isError } = useLatestChangelogs();
  const rows = (data?.data ?? [])
    .flatMap((changelog) => changelog.items.map((item) => ({ changelog, item })))
    .slice(0, 3);
  return (
    <HubCard title={t('community_hub_shipped')} href="/community/changelog">
      {isPending && <Skeleton width="100%" height={72} borderRadius={8} />}
      {isError && !data && <CardError />}
      {data && rows.length === 0 && <Muted>{t('changelog_empty')}</Muted>}
      {rows.map((row) => (
        <ShippedRow key={`${row.changelog.id}-${row.item.prNumber}`} {...row} />
      ))}
    </HubCard>
  );
}

function ShippedRow({ changelog, item }: { changelog: Changelog; item: ChangelogItem }) {
  const router = useRouter();
  const locale = useLocale();
  const language = useLanguageStore((state) => state.language);
  return (
    <View className="gap-1">
      <Pressable
        role="link"
        hitSlop={6}
        onPress={() => router.push({ pathname: '/community/changelog/[id]', params: { id: changelog.id } })}
        className="flex-row gap-3 active:opacity-70"
      >
        <Text size="xs" className="w-16 leading-5 text-muted-foreground">
          {shortDate(changelog.publishedAt ?? changelog.createdAt, locale)}
        </Text>
        <Text size="sm" className="flex-1">
          {localizedText(item.text, language)}
        </Text>
      </Pressable>
      {item.reporter && (
        // Under the text, past the date.
        <View className="pl-[76px]">
          <ChangelogThanks reporter={item.reporter} />
        </View>
      )}
    </View>
  );
}
