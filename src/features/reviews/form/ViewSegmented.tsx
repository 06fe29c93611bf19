import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import type { RateViewValue } from '@/contract/rate';
import { cn } from '@/theme/cn';
import { Text } from '@/ui/Text';
import { RATE_VIEWS } from '../rateVocabulary';
import { writeLastRateView } from './rateDrafts';

const SEATS = [
  { view: RATE_VIEWS.PL, labelKey: 'Rate.view_pl' },
  { view: RATE_VIEWS.KP, labelKey: 'Rate.view_kp' },
  { view: RATE_VIEWS.OB, labelKey: 'Rate.view_ob' },
] as const;

interface ViewSegmentedProps {
  value: RateViewValue;
  onChange: (view: RateViewValue) => void;
}

/** From which seat they played. The next review will start with the same, so pressing the chosen one counts too. */
export function ViewSegmented({ value, onChange }: ViewSegmentedProps) {
  const { t } = useTranslation('scenario');
  const choose = (view: RateViewValue) => {
    writeLastRateView(view);
    onChange(view);
  };
  return (
    <View role="tablist" className="flex-row rounded-xl bg-muted p-1">
      {SEATS.map(({ view, labelKey }) => {
        const isSelected = view === value;
        return (
          <Pressable
            key={view}
            role="tab"
            aria-selected={isSelected}
            onPress={() => choose(view)}
            // As wide as its words need: in Japanese equal widths would break one of them.
            className={cn(
              'min-h-9 flex-auto items-center justify-center rounded-lg px-1 py-1.5',
              isSelected && 'bg-card',
            )}
          >
            <Text
              size="sm"
              weight={isSelected ? 'semibold' : 'normal'}
              className={cn('text-center', !isSelected && 'text-ink-500')}
            >
              {t(labelKey)}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
