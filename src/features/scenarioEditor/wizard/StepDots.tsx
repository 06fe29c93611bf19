import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';
import type { Step } from './createDrafts';

const STEPS = ['title_check', 'details', 'preview'] as const;

export function StepDots({ step }: { step: Step }) {
  const { colors } = useTheme();
  const { t } = useTranslation('scenario', { keyPrefix: 'publish' });
  return (
    <View className="flex-row flex-wrap justify-center gap-x-6 gap-y-1.5 px-4 py-3">
      {STEPS.map((name, index) => {
        const isReached = index <= step;
        return (
          <View key={name} aria-current={index === step ? 'step' : undefined} className="flex-row items-center gap-1.5">
            <View
              className="h-5 w-5 items-center justify-center rounded-full"
              style={{ backgroundColor: isReached ? colors.primary : colors.tint10 }}
            >
              <Text
                weight="bold"
                color={isReached ? colors.primaryForeground : colors.mutedForeground}
                className="text-[11px] leading-[14px]"
              >
                {index + 1}
              </Text>
            </View>
            <Text
              weight={index === step ? 'semibold' : 'normal'}
              color={index === step ? colors.foreground : colors.mutedForeground}
              className="text-[13px]"
            >
              {t(`wizard_step_${name}`)}
            </Text>
          </View>
        );
      })}
    </View>
  );
}
