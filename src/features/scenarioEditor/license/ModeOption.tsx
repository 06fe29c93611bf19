/*
 * Draws one of the ways to license an own work as a radio button with a title and a description.
 * It holds no state: the parent says whether it is selected, and sets the next mode when it is
 * pressed.
 */
import { useTranslation } from 'react-i18next';
import { Pressable, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Text } from '@/ui/Text';

/** What an author can choose between. "open" stands for the six licences that two questions lead to. */
export type LicenseMode = 'arr' | 'open' | 'cc0' | 'custom';

interface ModeOptionProps {
  mode: LicenseMode;
  selected: boolean;
  onPress: () => void;
}

/**
 * The dot is a ring of 18 points whose border grows: 1.5 leaves a hole of 15, while 5 leaves one
 * of 8 and so looks filled in.
 */
export function ModeOption({ mode, selected, onPress }: ModeOptionProps) {
  const { colors } = useTheme();
  // The texts are looked up by mode, such as `mode_cc0_title` and `mode_cc0_desc`, so a new mode
  // needs both.
  const { t } = useTranslation('scenario', { keyPrefix: 'edit.license' });
  return (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={onPress}
      className="flex-row gap-3 rounded-xl border p-3 active:opacity-80"
      style={{
        borderColor: selected ? colors.primary : colors.border,
        backgroundColor: selected ? colors.tint5 : 'transparent',
        borderCurve: 'continuous',
      }}
    >
      <View
        className="mt-0.5 h-[18px] w-[18px] rounded-full"
        style={{ borderWidth: selected ? 5 : 1.5, borderColor: selected ? colors.primary : colors.ink300 }}
      />
      <View className="flex-1 gap-0.5">
        <Text size="sm" weight="semibold">
          {t(`mode_${mode}_title`)}
        </Text>
        <Text className="text-[13px] leading-[18px] text-ink-500">{t(`mode_${mode}_desc`)}</Text>
      </View>
    </Pressable>
  );
}
