import { router } from 'expo-router';

import { useMinimalCart } from '@/state/cart/minimal/use-minimal-cart';
import { useFavoritesContext } from '@/state/favorites/context';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCombo } from '@/state/menu/unified/menu-entry';
import { routes } from '@/utils/routing/routes';

import { CtaButton } from '../../frame/cta-button';
import { ProductStepper } from '../../frame/product-stepper';
import { useOnce } from '../../frame/use-once';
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
  const isRewardedMeal = Boolean(rewardBenefitId) && isCombo(selectedProduct);
  return !appliedRewards[cartIdEditing] && !offerId && !isRewardedMeal;
}

/** How many, for how much, and into the cart. */
export function AddToCartCta() {
  const formatMessage = useFormatMessage();
  const { selectedProduct, productQuantity, slotsSelections, setProductQuantity } =
    useProductWizardContext();
  const { cartIdEditing, rewardBenefitId, closeWizard } = useProductWizardFlow();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { cartEntries: waitingEntries } = useMinimalCart();
  const isQuantityOpen = useIsQuantityOpen();
  const { isTakingProduct } = useFavoritesContext();
  const addToCart = useAddToCart();
  const { formattedTotalPrice: price } = useProductTotalPrice(
    selectedProduct,
    slotsSelections,
    productQuantity,
    cartIdEditing,
    rewardBenefitId,
  );

  const unitsLeft = getUnitsLeft(selectedProduct, { cartEntries, waitingEntries, cartIdEditing });
  const isLimitReached = productQuantity > unitsLeft;
  const itemName = selectedProduct.name?.locale ?? '';
  const action = formatMessage({ id: cartIdEditing ? 'update' : 'addToCart' });
  const spokenId = cartIdEditing ? 'updateQuantityAndItemWithPrice' : 'addQuantityAndItemWithPrice';

  const add = useOnce(() => {
    if (addToCart(selectedProduct, productQuantity, slotsSelections) === 'favorite') return false;
    if (cartIdEditing) closeWizard();
    else router.dismissTo(routes.menu);
    return true;
  });
  return (
    <>
      {isQuantityOpen && !isLimitReached ? (
        <ProductStepper
          quantity={productQuantity}
          max={unitsLeft}
          productName={itemName}
          onChange={setProductQuantity}
        />
      ) : null}
      <CtaButton
        testID="product-home-action-button"
        label={isLimitReached ? formatMessage({ id: 'limitReached' }) : `${action} - ${price}`}
        accessibilityLabel={formatMessage(
          { id: spokenId },
          { itemName, price, quantity: productQuantity },
        )}
        disabled={isLimitReached || isTakingProduct}
        onPress={add}
      />
    </>
  );
}
