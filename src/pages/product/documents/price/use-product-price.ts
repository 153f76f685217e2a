import { useFormatMenuPrice } from '@/components/product/use-format-menu-price';
import { selectors, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { countRewards, countRewardsLeft } from '@/state/loyalty/rewards/validate-applied-reward';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import type { MenuObject } from '@/state/menu/documents/menu-data';
import { useMenuPricingContext } from '@/state/menu/pricing/context';

import { findReplacedReward } from '../cart/replaced-reward';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { asPicker, findCheapestPickerOption, getAspects } from '../picker-choices';
import { getComboSlotSelections, getModifierSelections } from '../selections';
import { ProductWizardStep } from '../steps';

import { computeDiscountPrice } from './discount';

/** The codes under which the till rings up what an offer gives. */
export const getOfferVendorConfigForPricing = (offer: LoyaltyOffer | null | undefined) =>
  (offer && 'marketPrice' in offer ? offer.marketPrice?.vendorConfigs : undefined) ??
  offer?.vendorConfigs;

/** What an offer's product costs as it comes. */
export function useOfferPrice() {
  const { pricingFunction } = useMenuPricingContext();
  return (offer: LoyaltyOffer | null | undefined, quantity = 1): number => {
    const vendorConfigs = getOfferVendorConfigForPricing(offer);
    const price = vendorConfigs
      ? pricingFunction({ item: { vendorConfigs } as MenuObject, quantity })
      : 0;
    const offerPrice = offer && 'offerPrice' in offer ? offer.offerPrice : undefined;
    return price || (offerPrice ?? 0);
  };
}

function useRewardDiscount(quantity: number): number {
  const { selectedProduct, menuObject } = useProductWizardContext();
  const { rewardBenefitId, cartIdEditing, isFromCart } = useProductWizardFlow();
  const { pricingFunction } = useMenuPricingContext();
  const isUnstacking = Boolean(useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING));
  const available = useAppSelector(selectors.loyalty.selectAvailableLoyaltyRewardsMap);
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const appliedList = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewardsArray);
  const stagedCartPoints = useAppSelector(selectors.loyalty.selectStagedCartPoints);
  const reward = available[selectedProduct._id] ?? available[menuObject._id];
  const isEdited = cartIdEditing in applied;
  if (!reward || (!rewardBenefitId && !(isFromCart && isEdited))) return 0;

  const replaced = findReplacedReward(appliedList ?? [], reward, isUnstacking);
  const ownCartId = isEdited ? cartIdEditing : (replaced?.cartId ?? '');
  const { [ownCartId]: own, ...others } = applied;
  const limitPerOrder = isUnstacking ? 1 : reward.limitPerOrder;
  return computeDiscountPrice({
    unitPrice: pricingFunction({ item: selectedProduct, quantity }) / quantity,
    quantity,
    pointCost: reward.pointCost,
    stagedCartPoints,
    timesApplied: own?.timesApplied ?? 0,
    rewardsLeft: countRewardsLeft({ id: reward.id, limitPerOrder }, countRewards(others)),
  });
}

/** What the product costs as the guest has put it together, in cents; and less the reward, in words. */
export function useProductPrice(quantity: number): {
  totalPrice: number;
  formattedProductPrice: string;
} {
  const formatPrice = useFormatMenuPrice();
  const { pricingFunction } = useMenuPricingContext();
  const { isOffer } = useMainMenuContext();
  const { menuObject, selectedProduct: item, userSelections } = useProductWizardContext();
  const { currentStep } = useProductWizardFlow();
  const selectedOffer = useAppSelector(selectors.loyalty.selectSelectedOffer);
  const getOfferPrice = useOfferPrice();
  const discount = useRewardDiscount(quantity);

  const asChosen = pricingFunction({
    item,
    quantity,
    modifierSelections: getModifierSelections(userSelections),
    comboSlotSelections: getComboSlotSelections(userSelections.comboSlot, item),
  });
  const offered = getOfferPrice(selectedOffer, quantity) - pricingFunction({ item, quantity });
  const totalPrice = isOffer ? asChosen + offered : asChosen;

  /** On its first page a picker still leads to several products. */
  const getShownPrice = () => {
    const picker = asPicker(menuObject);
    const [aspect, ...others] = getAspects(picker);
    const chosen = userSelections.pickerAspects[aspect?._id ?? ''];
    const isOpen = currentStep === ProductWizardStep.ProductHome && others.length > 0;
    if (!picker || !aspect || !chosen || !isOpen || isOffer) return totalPrice;
    return findCheapestPickerOption(picker, aspect._id, chosen, pricingFunction) * quantity;
  };
  const shownPrice = Math.max(0, getShownPrice() - discount);
  return { totalPrice, formattedProductPrice: formatPrice(shownPrice) };
}
