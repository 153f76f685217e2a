import { router } from 'expo-router';
import type { ReactNode } from 'react';

import { getMenuObjectCartQuantity } from '@/state/cart/limits';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { routes } from '@/utils/routing/routes';

import { AddToCartButton } from '../../frame/add-to-cart-button';
import { useIsForFavorite } from '../../frame/use-is-for-favorite';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { logMainButtonClick } from '../log-clicks';
import { useProductPrice } from '../price/use-product-price';

import { useProductCart } from './use-product-cart';

/** A reward pays for no more units than there are. */
function useReleaseSurplusRewards() {
  const dispatch = useAppDispatch();
  const applied = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  return (cartId: string, quantity: number) => {
    const surplus = (applied[cartId]?.timesApplied ?? 0) - quantity;
    for (let time = 0; time < surplus; time += 1) {
      dispatch(actions.loyalty.unApplyReward({ cartId }));
    }
  };
}

/** How many, for how much, and into the cart. */
export function ProductAddToCartCta(missing: {
  isChoiceMissing: boolean;
  missingChoice?: ReactNode;
}) {
  const wizard = useProductWizardContext();
  const { selectedProduct, editedEntry, productQuantity } = wizard;
  const { isFromCart } = useProductWizardFlow();
  const { isOffer } = useMainMenuContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { totalPrice, formattedProductPrice: price } = useProductPrice(productQuantity);
  const { addToOrder } = useProductCart();
  const isForFavorite = useIsForFavorite();
  const releaseSurplusRewards = useReleaseSurplusRewards();

  const { availableCartQuantity, maxCartQuantityMet } = getMenuObjectCartQuantity({
    menuObject: selectedProduct,
    quantityToAdd: productQuantity,
    // What is in the cart takes no room in a favourite.
    cartEntries: isForFavorite ? [] : cartEntries,
    cartIdEditing: editedEntry?.cartId,
  });

  // A line that is being changed may stay as large as it is.
  const most = Math.max(availableCartQuantity, editedEntry ? productQuantity : 0);

  const add = () => {
    logMainButtonClick(editedEntry ? 'Product Update' : 'Product Addition');
    // A favourite that was made from a line of the cart has the same id.
    if (editedEntry && !isForFavorite) releaseSurplusRewards(editedEntry.cartId, productQuantity);
    if (addToOrder() === 'favorite') return false;
    if (editedEntry && isFromCart && router.canGoBack()) router.back();
    else router.dismissTo(routes.menu);
    return true;
  };
  return (
    <AddToCartButton
      {...missing}
      page={wizard}
      productName={selectedProduct.name?.locale ?? ''}
      price={price}
      isEdit={editedEntry !== undefined}
      maxQuantity={isOffer ? undefined : most}
      isLimitReached={maxCartQuantityMet && !editedEntry}
      disabled={totalPrice <= 0 && !isOffer}
      onPress={add}
    />
  );
}
