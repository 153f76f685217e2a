import type { LoyaltyInRestaurantOrderLineItem } from '@/generated/graphql-gateway/types';
import type { AppliedOffer } from '@/state/loyalty/incentives';
import { PosVendors, type VendorConfigs } from '@/state/menu/pos-vendors';
import { blockContentToPlainText } from '@/utils/intl/content-locale';

import {
  ICartEntryType,
  isRewardEntry,
  type InRestaurantCart,
  type OfferEntry,
  type RewardEntry,
} from './cart-entry';

const KNOWN_VENDORS: readonly string[] = Object.values(PosVendors);

/** The codes for the makes of till that the gateway knows. */
export const filterVendorConfigs = (configs: VendorConfigs | null | undefined): VendorConfigs =>
  Object.fromEntries(Object.entries(configs ?? {}).filter(([key]) => KNOWN_VENDORS.includes(key)));

/** A product that an incentive gives, or a choice of several. */
interface Given {
  _type?: string | null;
  vendorConfigs?: VendorConfigs | null;
  options?: readonly ({ option?: object | null } | null)[] | null;
}

function getIncentiveVendorConfigs(
  incentives: readonly (object | null)[] | null | undefined,
): VendorConfigs[] {
  return (incentives ?? []).flatMap((incentive) => {
    const { _type, vendorConfigs, options } = (incentive ?? {}) as Given;
    if (_type === 'picker') {
      return getIncentiveVendorConfigs(options?.map((choice) => choice?.option ?? null));
    }
    const isProduct = _type === 'item' || _type === 'combo';
    return isProduct && vendorConfigs ? [filterVendorConfigs(vendorConfigs)] : [];
  });
}

/** The gateway takes no empty list. */
function withVendorConfigs(incentives: readonly (object | null)[] | null | undefined) {
  const incentiveVendorConfigs = getIncentiveVendorConfigs(incentives);
  return incentiveVendorConfigs.length > 0 ? { incentiveVendorConfigs } : {};
}

function getDiscount(incentives: readonly (object | null)[] | null | undefined) {
  const discount = (
    incentives as
      | readonly ({
          __typename?: string;
          discountType?: string | null;
          discountValue?: number | null;
        } | null)[]
      | null
      | undefined
  )?.find((incentive) => incentive?.__typename === 'OfferDiscount');
  if (!discount) return {};
  const isPercentage = discount.discountType?.toUpperCase() === 'PERCENTAGE';
  return {
    discount: {
      type: isPercentage ? ('PERCENTAGE' as const) : ('AMOUNT' as const),
      value: discount.discountValue || 0,
    },
  };
}

function toOfferLine({
  type,
  quantity,
  referenceId,
  details: { offer },
}: OfferEntry): LoyaltyInRestaurantOrderLineItem {
  const { _id, loyaltyEngineId, name, description, incentives, shortCode, vendorConfigs } = offer;
  return {
    incentive: {
      id: type === ICartEntryType.OFFER ? (loyaltyEngineId ?? '') : _id,
      name: blockContentToPlainText(name?.localeRaw),
      description: blockContentToPlainText(description?.localeRaw),
      ...withVendorConfigs(incentives),
      type,
      ...(shortCode ? { offerCode: shortCode } : {}),
      ...getDiscount(incentives),
    },
    quantity,
    productId: _id,
    referenceId,
    vendorConfigs: filterVendorConfigs(vendorConfigs),
  };
}

const toRewardLine = ({
  type,
  quantity,
  referenceId,
  details: { reward, engineReward },
}: RewardEntry): LoyaltyInRestaurantOrderLineItem => ({
  incentive: { id: engineReward.id, ...withVendorConfigs(reward.incentives), type },
  productId: reward._id,
  quantity,
  referenceId,
  vendorConfigs: filterVendorConfigs(reward.vendorConfigs),
});

/** What the restaurant's till has to ring up. */
export const generateOrderLineItems = (
  cart: InRestaurantCart,
): LoyaltyInRestaurantOrderLineItem[] =>
  cart.map((entry) => (isRewardEntry(entry) ? toRewardLine(entry) : toOfferLine(entry)));

export type OfferToCheck = Omit<AppliedOffer, 'type'>;

/** The offers as the loyalty engine checks them. */
export const getAppliedOffersFromInRestaurantCart = (cart: InRestaurantCart): OfferToCheck[] =>
  cart.flatMap((entry) => {
    if (entry.type !== ICartEntryType.OFFER) return [];
    const { _id, loyaltyEngineId, isStackable } = entry.details.offer;
    return [{ id: loyaltyEngineId ?? '', cartId: _id, isStackable, cmsId: _id }];
  });
