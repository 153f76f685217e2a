import { router } from 'expo-router';

import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useFavoritesContext } from '@/state/favorites/context';
import { selectors, useAppSelector } from '@/state/global-state';
import { isCombo } from '@/state/menu/unified/menu-entry';
import { routes } from '@/utils/routing/routes';

import { AddToCartButton } from '../../frame/add-to-cart-button';
import { useIsForFavorite } from '../../frame/use-is-for-favorite';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { useAddToCart } from '../use-add-to-cart';
import { useProductTotalPrice } from '../use-total-price';

import { getUnitsLeft } from './units-in-cart';

/** Where a reward or an offer decides how many, there is nothing to count. */
function useIsQuantityOpen(): boolean {
  const { selectedProduct } = useProductWizardContext();
  const { cartIdEditing, offerId, rewardBenefitId } = useProductWizardFlow();
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const isForFavorite = useIsForFavorite();
  const isRewardedMeal = Boolean(rewardBenefitId) && isCombo(selectedProduct);
  const hasReward = !isForFavorite && Boolean(appliedRewards[cartIdEditing]);
  return !hasReward && !offerId && !isRewardedMeal;
}

/** How many, for how much, and into the cart. */
export function AddToCartCta() {
  const wizard = useProductWizardContext();
  const { selectedProduct, productQuantity, slotsSelections } = wizard;
  const { cartIdEditing, rewardBenefitId, closeWizard } = useProductWizardFlow();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { cartEntries: waitingEntries } = useMinimalCart();
  const isQuantityOpen = useIsQuantityOpen();
  const { isTakingProduct } = useFavoritesContext();
  const isForFavorite = useIsForFavorite();
  const addToCart = useAddToCart();
  const { formattedTotalPrice: price } = useProductTotalPrice(
    selectedProduct,
    slotsSelections,
    productQuantity,
    cartIdEditing,
    rewardBenefitId,
  );

  const unitsLeft = getUnitsLeft(
    selectedProduct,
    // What is in the cart takes no room in a favourite.
    isForFavorite
      ? { cartEntries: [], waitingEntries: [] }
      : { cartEntries, waitingEntries, cartIdEditing },
  );
  const add = () => {
    if (addToCart(selectedProduct, productQuantity, slotsSelections) === 'favorite') return false;
    if (cartIdEditing) closeWizard();
    else router.dismissTo(routes.menu);
    return true;
  };
  return (
    <AddToCartButton
      page={wizard}
      productName={selectedProduct.name?.locale ?? ''}
      price={price}
      isEdit={cartIdEditing !== ''}
      maxQuantity={isQuantityOpen ? unitsLeft : undefined}
      isLimitReached={productQuantity > unitsLeft}
      disabled={isTakingProduct}
      onPress={add}
    />
  );
}
