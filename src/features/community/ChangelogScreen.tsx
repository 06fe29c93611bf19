import type { FlashListRef } from '@shopify/flash-list';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import type { Changelog } from '@/contract/changelog';
import { FormScroll } from '@/ui/fields/FormScroll';
import { PagedList } from '@/ui/lists/PagedList';
import { Screen } from '@/ui/screen/Screen';
import { Text } from '@/ui/Text';
import { ChangelogEntry } from './changelog/ChangelogEntry';
import { ChangelogSkeleton } from './changelog/ChangelogSkeleton';
import { ChangelogDrafts } from './changelog/editor/ChangelogDrafts';
import { useChangelogs } from './changelog/queries';
import { ListNote } from './ListNote';
import { useIsModerator } from './useIsModerator';

/** What is new in the app. Moderators write the next update at its head. */
export function ChangelogScreen() {
  const { t } = useTranslation('forum');
  const isModerator = useIsModerator();
  const { query, changelogs } = useChangelogs();
  const list = useRef<FlashListRef<Changelog>>(null);
  const scrollTo = (offset: number) => list.current?.scrollToOffset({ offset, animated: false });
  return (
    <Screen title={t('changelog')}>
      <PagedList
        ref={list}
        query={query}
        items={changelogs}
        keyOf={({ id }) => id}
        renderScrollComponent={FormScroll}
        ListHeaderComponent={
          <View className="gap-4 pb-4">
            <Text size="sm" className="text-muted-foreground">
              {t('changelog_description')}
            </Text>
            {isModerator && <ChangelogDrafts scrollTo={scrollTo} />}
          </View>
        }
        renderItem={({ item }) => <ChangelogEntry changelog={item} />}
        ItemSeparatorComponent={Gap}
        skeleton={<Skeletons />}
        empty={<ListNote>{t('changelog_empty')}</ListNote>}
        onRefresh={null}
        contentContainerClassName="p-4 pb-safe-offset-8"
      />
    </Screen>
  );
}

const Gap = () => <View className="h-4" />;

const Skeletons = () => (
  <View className="gap-4">
    <ChangelogSkeleton />
    <ChangelogSkeleton />
    <ChangelogSkeleton />
  </View>
);
