import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useContentLocale } from '@/catalogue/contentLocale';
import { tagLabel } from '@/catalogue/gameSystemName';
import { renderScenario, ScenarioSkeletons } from '@/catalogue/scenarioRows';
import { PagedList } from '@/ui/lists/PagedList';
import { idOf, usePageItems } from '@/ui/lists/usePageItems';
import { EmptyState } from '@/ui/screen/EmptyState';
import { Loaded } from '@/ui/screen/Loaded';
import { Screen } from '@/ui/screen/Screen';
import { TagHeader } from './page/TagHeader';
import { TagHeaderSkeleton } from './page/TagHeaderSkeleton';
import { TagTabs } from './page/TagTabs';
import { useTag, useTagScenarios } from './queries';

/** A tag and the scenarios that carry it. */
export function TagScreen({ name }: { name: string }) {
  const { t } = useTranslation('scenario');
  const locale = useContentLocale();
  const tag = useTag(name);
  // Nearly always the name is the tag's own, so both are asked for at once. With an old one there is nothing to find.
  const scenarios = useTagScenarios(tag.data?.name ?? name);
  const items = usePageItems(scenarios.data, idOf);
  return (
    <Screen title={`#${tag.data ? tagLabel(tag.data, locale) : name}`} halo>
      <Loaded query={tag} skeleton={<TagSkeleton />} missing={t('tags.notFound')}>
        {(found) => (
          <PagedList
            query={scenarios}
            items={items}
            keyOf={idOf}
            renderItem={renderScenario}
            ListHeaderComponent={
              <View className="pb-3">
                <TagHeader tag={found} />
                <TagTabs tag={found} />
              </View>
            }
            skeleton={<ScenarioSkeletons />}
            empty={<EmptyState scene="search" title={t('tags.empty')} description={null} />}
            contentContainerClassName="pb-safe-offset-6"
          />
        )}
      </Loaded>
    </Screen>
  );
}

const TagSkeleton = () => (
  <View aria-busy>
    <TagHeaderSkeleton />
    <ScenarioSkeletons />
  </View>
);
