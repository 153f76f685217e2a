import { haptics } from '@/platform/haptics';

export enum HapticsImpactStyle {
  Heavy = 'HEAVY',
  Medium = 'MEDIUM',
  Light = 'LIGHT',
}

export enum HapticsNotificationType {
  SUCCESS = 'SUCCESS',
  WARNING = 'WARNING',
  ERROR = 'ERROR',
}

const IMPACTS = {
  [HapticsImpactStyle.Heavy]: 'heavy',
  [HapticsImpactStyle.Medium]: 'medium',
  [HapticsImpactStyle.Light]: 'light',
} as const;

const NOTIFICATIONS = {
  [HapticsNotificationType.SUCCESS]: 'success',
  [HapticsNotificationType.WARNING]: 'warning',
  [HapticsNotificationType.ERROR]: 'error',
} as const;

/** None of these waits for the device, nor fails when it can't. */
export const hapticImpact = ({
  style = HapticsImpactStyle.Light,
}: {
  style?: HapticsImpactStyle;
}) => haptics.impact(IMPACTS[style]);

export const hapticNotification = ({ type }: { type: HapticsNotificationType }) =>
  haptics.notification(NOTIFICATIONS[type]);

export const hapticSelection = () => haptics.selection();
