import { LoyaltyServiceMode } from '@/generated/graphql-gateway/enums';
import type { FormatMessage } from '@/state/intl/format-message';

/** An offer that only pickup or only delivery allows; also the names of the list's filters. */
export enum OffersServiceMode {
  PICKUP_ONLY = 'pickUpOnly',
  DELIVERY_ONLY = 'deliveryOnly',
}

const PICKUP: readonly string[] = [
  LoyaltyServiceMode.CATERING_PICKUP,
  LoyaltyServiceMode.DRIVE_THRU,
  LoyaltyServiceMode.EAT_IN,
  LoyaltyServiceMode.TABLE_SERVICE,
  LoyaltyServiceMode.TAKEOUT,
];
const DELIVERY: readonly string[] = [
  LoyaltyServiceMode.CATERING_DELIVERY,
  LoyaltyServiceMode.DELIVERY,
];

export function getOfferServiceMode(
  serviceModes: readonly string[] | null | undefined,
): OffersServiceMode | undefined {
  const allowsPickup = serviceModes?.some((mode) => PICKUP.includes(mode));
  const allowsDelivery = serviceModes?.some((mode) => DELIVERY.includes(mode));
  if (allowsPickup === allowsDelivery) return undefined;
  return allowsDelivery ? OffersServiceMode.DELIVERY_ONLY : OffersServiceMode.PICKUP_ONLY;
}

/** What an offer says that the chosen way of getting the order rules out. */
export function getServiceModeUnavailableMessage(
  selectedServiceMode: string | null | undefined,
  offerServiceMode: OffersServiceMode | null | undefined,
  formatMessage: FormatMessage,
): string | undefined {
  if (!selectedServiceMode) return undefined;
  if (
    DELIVERY.includes(selectedServiceMode) &&
    offerServiceMode === OffersServiceMode.PICKUP_ONLY
  ) {
    return formatMessage({ id: 'availableForPickUp' });
  }
  if (
    PICKUP.includes(selectedServiceMode) &&
    offerServiceMode === OffersServiceMode.DELIVERY_ONLY
  ) {
    return formatMessage({ id: 'availableForDelivery' });
  }
  return undefined;
}

export const buildServiceModeUnavailableMessageGenerator =
  (selectedServiceMode: string | null | undefined, formatMessage: FormatMessage) =>
  (offerServiceMode: OffersServiceMode | null | undefined): string | undefined =>
    getServiceModeUnavailableMessage(selectedServiceMode, offerServiceMode, formatMessage);
