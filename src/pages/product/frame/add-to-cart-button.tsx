import type { ReactNode } from 'react';

import { useCountedMove } from '@/ruv/components/open-layers';
import { useFormatMessage } from '@/state/intl/format-message';

import { CtaButton } from './cta-button';
import { ProductStepper } from './product-stepper';
import type { ProductPage } from './use-product-page';
import { useOnce } from './use-once';

interface Props {
  page: Pick<ProductPage, 'productQuantity' | 'setProductQuantity'>;
  productName: string;
  /** Of all units, ready to be read; empty while nobody knows it. */
  price: string;
  /** A line of the cart is changed. */
  isEdit: boolean;
  /** How many the order takes; nothing where there is nothing to count. */
  maxQuantity?: number;
  isLimitReached: boolean;
  /** Something has to be chosen first. */
  isChoiceMissing?: boolean;
  /** Says in place of the button what that is. */
  missingChoice?: ReactNode;
  disabled?: boolean;
  /** Says whether that was all; else the button can be pressed again. */
  onPress: () => boolean;
}

/** How many, for how much, and into the cart. */
export function AddToCartButton({
  page: { productQuantity: quantity, setProductQuantity },
  productName,
  price,
  isEdit,
  maxQuantity,
  isLimitReached,
  isChoiceMissing = false,
  missingChoice,
  disabled = false,
  onPress,
}: Props) {
  const formatMessage = useFormatMessage();
  const press = useOnce(onPress);
  // Where it is now, the last step's button has just been.
  useCountedMove();
  const getLabel = () => {
    if (isChoiceMissing) return formatMessage({ id: 'pleaseSelect' });
    if (isLimitReached) return formatMessage({ id: 'limitReached' });
    const action = formatMessage({ id: isEdit ? 'update' : 'addToCart' });
    return price ? `${action} - ${price}` : action;
  };
  const spokenLabel = formatMessage(
    { id: isEdit ? 'updateQuantityAndItemWithPrice' : 'addQuantityAndItemWithPrice' },
    { itemName: productName, price, quantity },
  );
  return (
    <>
      {maxQuantity === undefined || maxQuantity < 1 ? null : (
        <ProductStepper
          quantity={quantity}
          max={maxQuantity}
          productName={productName}
          onChange={setProductQuantity}
        />
      )}
      {missingChoice && !isLimitReached ? (
        missingChoice
      ) : (
        <CtaButton
          testID="product-home-action-button"
          label={getLabel()}
          accessibilityLabel={price ? spokenLabel : undefined}
          disabled={disabled || isChoiceMissing || isLimitReached}
          onPress={press}
        />
      )}
    </>
  );
}
