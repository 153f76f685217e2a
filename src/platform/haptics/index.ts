import {
  ImpactFeedbackStyle,
  impactAsync,
  NotificationFeedbackType,
  notificationAsync,
  selectionAsync,
} from 'expo-haptics';

/** The device's vibration patterns; a device without an engine stays still. */
export const haptics = {
  impact: (strength: 'heavy' | 'medium' | 'light'): void => {
    const styles = {
      heavy: ImpactFeedbackStyle.Heavy,
      medium: ImpactFeedbackStyle.Medium,
      light: ImpactFeedbackStyle.Light,
    };
    impactAsync(styles[strength]).catch(() => undefined);
  },
  notification: (kind: 'success' | 'warning' | 'error'): void => {
    const types = {
      success: NotificationFeedbackType.Success,
      warning: NotificationFeedbackType.Warning,
      error: NotificationFeedbackType.Error,
    };
    notificationAsync(types[kind]).catch(() => undefined);
  },
  selection: (): void => {
    selectionAsync().catch(() => undefined);
  },
};
