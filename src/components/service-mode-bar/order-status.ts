import type { MessageId } from '@/state/intl/format-message';
import { getServiceModeIcon, ServiceMode } from '@/state/service-mode/modes';

/** What is said of an order that was placed, by the way in which the guest gets it. */
const HEADINGS = {
  [ServiceMode.DRIVE_THRU]: 'driveThruOrderPlaced',
  [ServiceMode.MOBILE_ORDER_DRIVE_THRU]: 'driveThruMobileOrderPlaced',
  [ServiceMode.TAKEOUT]: 'pickUpOrderPlaced',
  [ServiceMode.EAT_IN]: 'dineInOrderPlaced',
  [ServiceMode.DELIVERY]: 'deliveryOrderPlaced',
} as const satisfies Partial<Record<ServiceMode, MessageId>>;

export interface PlacedOrder {
  headingId: (typeof HEADINGS)[keyof typeof HEADINGS];
  icon: ReturnType<typeof getServiceModeIcon>;
}

export function getInfoForServiceMode(
  serviceMode: ServiceMode | null | undefined,
  isMobileOrderLaneOn: boolean,
): PlacedOrder | undefined {
  const isLane = isMobileOrderLaneOn && serviceMode === ServiceMode.DRIVE_THRU;
  const mode = isLane ? ServiceMode.MOBILE_ORDER_DRIVE_THRU : serviceMode;
  const headingId = (HEADINGS as Partial<Record<string, PlacedOrder['headingId']>>)[mode ?? ''];
  return headingId && { headingId, icon: getServiceModeIcon(serviceMode) };
}
