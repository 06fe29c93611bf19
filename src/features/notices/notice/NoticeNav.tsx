import { useRouter } from 'expo-router';
import { useRef, type ComponentRef } from 'react';
import { useTranslation } from 'react-i18next';
import { View, type LayoutChangeEvent } from 'react-native';
import type { ScrollView } from 'react-native-gesture-handler';
import { FilterChip } from '@/ui/fields/FilterChip';
import { SideScroll } from '@/ui/lists/SideScroll';
import { NOTICE_LABEL_KEYS, NOTICE_SLUGS, type NoticeSlug } from '../notices';

/** Changes the notice in place, so that Back leaves all of them at once. */
export function NoticeNav({ active }: { active: NoticeSlug }) {
  const router = useRouter();
  const { t } = useTranslation('forum');
  const row = useRef<ComponentRef<typeof ScrollView>>(null);
  const showFrom = ({ nativeEvent }: LayoutChangeEvent) =>
    row.current?.scrollTo({ x: nativeEvent.layout.x - BEFORE_ACTIVE, animated: false });
  return (
    <View>
      <SideScroll ref={row} showsHorizontalScrollIndicator={false} contentContainerStyle={ROW}>
        {NOTICE_SLUGS.map((slug) => (
          <View key={slug} onLayout={slug === active ? showFrom : undefined}>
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

/** Leaves a piece of the chip before in sight: there is more on that side. */
const BEFORE_ACTIVE = 48;
