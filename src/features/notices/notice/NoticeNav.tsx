import { useRouter } from 'expo-router';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { FilterChip } from '@/ui/fields/FilterChip';
import { SideScroll } from '@/ui/lists/SideScroll';
import { useReveal } from '@/ui/lists/useReveal';
import { NOTICE_LABEL_KEYS, NOTICE_SLUGS, type NoticeSlug } from '../notices';

/** Changes the notice in place, so that Back leaves all of them at once. */
export function NoticeNav({ active }: { active: NoticeSlug }) {
  const router = useRouter();
  const { t } = useTranslation('forum');
  const { row, placeOf } = useReveal(active);
  return (
    <View>
      <SideScroll {...row} showsHorizontalScrollIndicator={false} contentContainerStyle={ROW}>
        {NOTICE_SLUGS.map((slug) => (
          <View key={slug} onLayout={placeOf(slug)}>
            <FilterChip
              label={t(NOTICE_LABEL_KEYS[slug])}
              active={slug === active}
              onPress={() => router.setParams({ slug })}
            />
          </View>
        ))}
      </SideScroll>
    </View>
  );
}

const ROW = { alignItems: 'center', gap: 8, paddingHorizontal: 16, paddingVertical: 12 } as const;
