import type { ComponentProps, ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderBackButton } from '@/ui/screen/HeaderBackButton';
import { ON_COVER } from './HeaderButtons';

interface OverlayRowProps {
  onBack: () => void;
  /** Another header has taken over: neither fingers nor screen readers are to find this one. */
  isReplaced?: boolean;
  style?: ComponentProps<typeof Animated.View>['style'];
  /** What stands at the end. */
  children: ReactNode;
}

/** The buttons over the cover. */
export function OverlayRow({ onBack, isReplaced = false, style, children }: OverlayRowProps) {
  const { t } = useTranslation();
  const { top } = useSafeAreaInsets();
  const reach = { 'aria-hidden': isReplaced, inert: isReplaced };
  return (
    <View {...reach} className="absolute inset-x-4" style={[isReplaced ? styles.out : styles.open, { top: top + 8 }]}>
      <Animated.View className="flex-row items-center justify-between" style={style}>
        <HeaderBackButton
          onPress={onBack}
          color={ON_COVER.color}
          iconSize={22}
          accessibilityLabel={t('common.back')}
          className="ml-1 bg-black/30 active:bg-black/50"
        />
        {children}
      </Animated.View>
    </View>
  );
}

// As fixed styles: one that changes reaches browsers untranslated, and they know no "box-none".
const styles = StyleSheet.create({ open: { pointerEvents: 'box-none' }, out: { pointerEvents: 'none' } });
