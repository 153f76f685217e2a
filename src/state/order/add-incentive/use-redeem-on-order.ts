import { router } from 'expo-router';

import { toaster } from '@/state/ui/toaster';
import { LoyaltyOfferType } from '@/generated/graphql-gateway/enums';
import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { actions, selectors, store } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import {
  getMenuItemDescriptorForIncentive,
  makeUrlForIncentive,
} from '@/state/loyalty/availability/paths';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { isDiscountLoyaltyOffer } from '@/state/loyalty/offers/lookups';
import {
  isLoyaltyOffer,
  type IncentiveContent,
  type LoyaltyOffer,
} from '@/state/loyalty/offers/types';
import { findEngineReward } from '@/state/loyalty/rewards/parse-engine-rewards';
import { useEnableUnifiedMenu } from '@/state/menu/use-enable-unified-menu';
import { logger } from '@/utils/logger';
import { routes } from '@/utils/routing/routes';

import { useRemoveAppliedOffer } from '../use-remove-applied-offer';
import type { ShowStep } from './request';
import { useShowOfferCooldownToast } from './use-cooldown-toast';

/** Puts money off the whole order on it, which needs no product. */
function useApplyDiscount() {
  const formatMessage = useFormatMessage();
  const isUnified = useEnableUnifiedMenu();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const { addDiscountOfferToMinimalCart } = useMinimalCart();

  return (offer: LoyaltyOffer): void => {
    const { isStackable, loyaltyEngineId } = offer;
    if (!isStackable) {
      for (const applied of selectors.loyalty.selectAppliedOffers(store.getState())) {
        if (!applied.isStackable) removeAppliedOffer(applied);
      }
    }
    store.dispatch(
      actions.loyalty.applyOffer({
        id: loyaltyEngineId ?? '',
        type: LoyaltyOfferType.GLOBAL,
        isStackable,
        cmsId: offer._id,
        cartId: DISCOUNT_OFFER_CART_ID,
      }),
    );
    if (isUnified) addDiscountOfferToMinimalCart(offer);
    toaster.positive(formatMessage({ id: 'offerAddedToCart' }));
    router.dismissTo(routes.menu);
  };
}

/** The page on which the guest puts the incentive's product together. */
function useFindProductPage() {
  const isUnified = useEnableUnifiedMenu();
  const { engineRewardsMap } = useLoyaltyContext();
  return (incentive: IncentiveContent): string | undefined => {
    if (isLoyaltyOffer(incentive)) {
      return isUnified ? `${routes.menu}/offer/${incentive._id}` : makeUrlForIncentive(incentive);
    }
    const benefitId = findEngineReward(engineRewardsMap, incentive)?.rewardBenefitId;
    const descriptor = getMenuItemDescriptorForIncentive(incentive, benefitId);
    return descriptor && makeUrlForIncentive(incentive, descriptor);
  };
}

/** Redeems an incentive with an order from the app. */
export function useRedeemOnOrder(show: ShowStep) {
  const applyDiscount = useApplyDiscount();
  const findProductPage = useFindProductPage();
  const showCooldownToast = useShowOfferCooldownToast();

  return async (incentive: IncentiveContent): Promise<void> => {
    const isOffer = isLoyaltyOffer(incentive);
    if (isOffer) {
      store.dispatch(actions.loyalty.setSelectedOffer(incentive));
      if (isDiscountLoyaltyOffer(incentive)) return applyDiscount(incentive);
    }
    const page = findProductPage(incentive);
    if (!page) {
      logger.warn(
        `Attempting to make a url for reward that is missing data: reward ${incentive._id}`,
      );
      await show({ kind: 'unavailable', incentive });
      return;
    }
    router.navigate(page);
    if (isOffer) showCooldownToast();
  };
}
