import { FadeInUp, FadeOutUp } from 'react-native-reanimated';
import { Toaster } from 'sonner-native';
import { useTheme } from '@/theme/ThemeContext';

const ANIMATION = { enter: FadeInUp, exit: FadeOutUp };

/** Where `showError` and `showSuccess` appear. Stands last in the root layout, above open sheets. */
export function Toasts() {
  const { colors, colorScheme } = useTheme();
  return (
    <Toaster
      position="top-center"
      // Clear of the header: people go on with what stands there, such as the button that has just failed. A margin of
      // the toast itself would still take their taps.
      positionerStyle={{ marginTop: 48 }}
      // The last word counts: an older one would contradict it.
      visibleToasts={1}
      theme={colorScheme}
      animation={ANIMATION}
      toastOptions={{
        style: { backgroundColor: colors.card, borderWidth: 1, borderColor: colors.border },
        titleStyle: { color: colors.foreground },
      }}
    />
  );
}
