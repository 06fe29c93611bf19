import { useTranslation } from 'react-i18next';
import { Pressable, useWindowDimensions, View } from 'react-native';
import { TIMELINE_KINDS, type TimelineKind } from '@/features/statuses/timelineKinds';
import { Text } from '@/ui/Text';

export type PlazaTab = TimelineKind | 'topic';

const TABS: readonly PlazaTab[] = [...TIMELINE_KINDS, 'topic'];

export function PlazaTabs({ value, onChange }: { value: PlazaTab; onChange: (tab: PlazaTab) => void }) {
  const { t } = useTranslation(['translation', 'social']);
  const { fontScale } = useWindowDimensions();
  // Larger letters get their room from between the tabs.
  const gap = 22 / fontScale ** 2;
  return (
    <View role="tablist" className="flex-row border-b border-border px-[22px]" style={{ gap }}>
      {TABS.map((tab) => {
        const isSelected = tab === value;
        return (
          <Pressable
            key={tab}
            role="tab"
            aria-selected={isSelected}
            hitSlop={{ top: 14, right: 8, bottom: 4, left: 8 }}
            onPress={() => onChange(tab)}
            className="pb-2.5"
          >
            <Text weight={isSelected ? 'bold' : 'normal'} variant={isSelected ? 'default' : 'muted'}>
              {tab === 'topic' ? t('plaza.topics') : t(`social:status.timelines.${tab}`)}
            </Text>
            {isSelected && (
              <View className="absolute right-0 -bottom-px left-0 h-[2.5px] rounded-full bg-primary" />
            )}
          </Pressable>
        );
      })}
    </View>
  );
}
