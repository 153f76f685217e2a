import { routes } from '@/utils/routing/routes';

import { isOfferDiscount } from '../offers/lookups';
import { isLoyaltyOffer, isValidOfferIncentive, type IncentiveContent } from '../offers/types';

/** The product that an incentive opens. */
export interface MenuItemDescriptor {
  _id: string;
  _type: string;
}

/** The incentive's first product, or the one asked for. */
export function getMenuItemDescriptorForIncentive(
  incentive: Pick<IncentiveContent, 'incentives'>,
  benefitId?: string | null,
): MenuItemDescriptor | undefined {
  const benefits: readonly (Partial<MenuItemDescriptor> | null)[] = incentive.incentives ?? [];
  const benefit = benefits
    .filter((candidate) => isValidOfferIncentive(candidate))
    .find(({ _id, _type }) => !isOfferDiscount({ _type }) && (!benefitId || _id === benefitId));
  return benefit?._type ? { _id: benefit._id, _type: benefit._type } : undefined;
}

/** Where the incentive's product is ordered; a reward goes along in the address. */
export function makeUrlForIncentive(
  incentive: IncentiveContent,
  descriptor = getMenuItemDescriptorForIncentive(incentive),
): string | undefined {
  if (!descriptor) return undefined;
  const path = `${routes.menu}/${descriptor._type}/${descriptor._id}`;
  if (isLoyaltyOffer(incentive)) return path;
  return `${path}?rewardBenefitId=${descriptor._id}&rewardId=${incentive._id}`;
}

export const makeLoyaltyRewardDetailsPath = ({
  rewardId,
  search = '',
}: {
  rewardId?: string | null;
  /** With its question mark. */
  search?: string;
}): string => `${routes.loyaltyRewardsList}${rewardId ? `/${rewardId}` : ''}${search}`;
