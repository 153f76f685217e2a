import { TOVARExpandedPlatform } from '@/utils/environment';

export const determinePlatformFromNavigator = () => TOVARExpandedPlatform.ANDROID;

/** The app is never a page in a phone's browser. */
export const getIsMobileWeb = (): string => 'FALSE';

const PICKUP_MODES: Record<string, string> = {
  DELIVERY: 'Delivery',
  DRIVE_THRU: 'Drive Thru',
  MOBILE_ORDER_DRIVE_THRU: 'Mobile Order Drive Thru',
  EAT_IN: 'Eat In',
  TAKEOUT: 'Take Out',
};

export const serializePickupMode = (mode?: string | null): string =>
  PICKUP_MODES[mode ?? ''] ?? 'None';

export function serializeServiceMode(mode?: string | null): 'Delivery' | 'Pickup' | 'None' {
  if (mode === 'DELIVERY') return 'Delivery';
  return PICKUP_MODES[mode ?? ''] ? 'Pickup' : 'None';
}

const OWN_PAYMENT_TYPES = ['APPLE_PAY', 'GOOGLE_PAY', 'CREDIT_ANONYMOUS'];
export const serializePaymentType = (type?: string | null): string =>
  type && OWN_PAYMENT_TYPES.includes(type) ? type : 'VAULTED_ACCOUNT';

export function serializeNumberOfDriveThruWindows(laneType?: string | null): number {
  if (laneType === 'single') return 1;
  return laneType === 'dual' ? 2 : 0;
}
