import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { Text } from '@/ui/Text';

interface SolidHeaderProps {
  title: string;
  onBack: () => void;
  /** Until it has taken over, neither fingers nor screen readers are to find it. */
  isActive: boolean;
  style?: ComponentProps<typeof Animated.View>['style'];
  /** What stands at the end. */
  children: ReactNode;
}

/** Stands over the text once the cover has gone. */
export function SolidHeader({ title, onBack, isActive, style, children }: SolidHeaderProps) {
  const { t } = useTranslation();
  const reach = { 'aria-hidden': !isActive, inert: !isActive };
  return (
    <Animated.View
      {...reach}
      className="absolute inset-x-0 top-0 border-b border-border bg-background pt-safe"
      style={[{ pointerEvents: isActive ? 'auto' : 'none' }, style]}
    >
      <View className="h-12 flex-row items-center gap-2 px-4">
        <HeaderBackButton onPress={onBack} iconSize={22} accessibilityLabel={t('common.back')} />
        <Text role="heading" weight="semibold" numberOfLines={1} className="flex-1 text-center">
          {title}
        </Text>
        {children}
      </View>
    </Animated.View>
  );
}
