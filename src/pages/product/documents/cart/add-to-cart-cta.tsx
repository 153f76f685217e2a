import { router } from 'expo-router';

import { getMenuObjectCartQuantity } from '@/state/cart/limits';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMainMenuContext } from '@/state/menu/documents/main-menu-context';
import { routes } from '@/utils/routing/routes';

import { CtaButton } from '../../frame/cta-button';
import { ProductStepper } from '../../frame/product-stepper';
import { useOnce } from '../../frame/use-once';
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
export function AddToCartCta({ isChoiceMissing }: { isChoiceMissing: boolean }) {
  const formatMessage = useFormatMessage();
  const { selectedProduct, editedEntry, productQuantity, setProductQuantity } =
    useProductWizardContext();
  const { isFromCart } = useProductWizardFlow();
  const { isOffer } = useMainMenuContext();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const { totalPrice, formattedProductPrice: price } = useProductPrice(productQuantity);
  const { addToOrder } = useProductCart();
  const releaseSurplusRewards = useReleaseSurplusRewards();

  const { availableCartQuantity, maxCartQuantityMet } = getMenuObjectCartQuantity({
    menuObject: selectedProduct,
    quantityToAdd: productQuantity,
    cartEntries,
    cartIdEditing: editedEntry?.cartId,
  });
  const isLimitReached = maxCartQuantityMet && !editedEntry;
  const itemName = selectedProduct.name?.locale ?? '';
  const action = formatMessage({ id: editedEntry ? 'update' : 'addToCart' });
  const spokenId = editedEntry ? 'updateQuantityAndItemWithPrice' : 'addQuantityAndItemWithPrice';
  const getLabel = () => {
    if (isChoiceMissing) return formatMessage({ id: 'pleaseSelect' });
    return isLimitReached ? formatMessage({ id: 'limitReached' }) : `${action} - ${price}`;
  };

  const add = useOnce(() => {
    logMainButtonClick(editedEntry ? 'Product Update' : 'Product Addition');
    if (editedEntry) releaseSurplusRewards(editedEntry.cartId, productQuantity);
    if (addToOrder() === 'favorite') return false;
    if (editedEntry && isFromCart && router.canGoBack()) router.back();
    else router.dismissTo(routes.menu);
    return true;
  });
  return (
    <>
      {isOffer || isLimitReached ? null : (
        <ProductStepper
          quantity={productQuantity}
          max={Math.max(availableCartQuantity, productQuantity)}
          productName={itemName}
          onChange={setProductQuantity}
        />
      )}
      <CtaButton
        testID="product-home-action-button"
        label={getLabel()}
        accessibilityLabel={formatMessage(
          { id: spokenId },
          { itemName, price, quantity: productQuantity },
        )}
        disabled={isChoiceMissing || isLimitReached || (totalPrice <= 0 && !isOffer)}
        onPress={add}
      />
    </>
  );
}
