import * as Haptics from 'expo-haptics';

// A phone without a motor, or with haptics switched off, is no reason to tell anybody.
const ignore = () => undefined;

export function hapticLight() {
  Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(ignore);
}

export function hapticSelection() {
  Haptics.selectionAsync().catch(ignore);
}

export function hapticSuccess() {
  Haptics.notificationAsync(Haptics.NotificationFeedbackType.Success).catch(ignore);
}
