import type { ReactNode } from 'react';

import { useCartContext } from '@/pages/cart/context';
import { usePriceTrouble } from '@/pages/cart/footer/use-price-trouble';
import { ActionButton } from '@/ruv/components/action-button';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { placement } from '@/state/order/placement/placement';
import { useCommitOrder } from '@/state/order/placement/use-commit-order';

import { ErrorText, FooterError } from './error-text';

/** Stays in sight below the page: the press that orders, or what has to come first. */
export function CheckoutFooter({ children }: { children: ReactNode }) {
  const formatMessage = useFormatMessage();
  const { isUnsure } = useCommitOrder();
  const { didOrderPricingRetryFail, isOrderPriceLoading } = useCartContext();
  const { canAskAgain, askAgain } = usePriceTrouble();

  if (isUnsure) {
    const lookAgain = () => placement.happen({ type: 'woken' });
    return (
      <ActionButton fullWidth testID="check-order-button" onPress={lookAgain}>
        {formatMessage({ id: 'checkOrderAgain' })}
      </ActionButton>
    );
  }
  if (canAskAgain || (didOrderPricingRetryFail && !isOrderPriceLoading)) {
    return (
      <>
        <FooterError mb="$2">{formatMessage({ id: 'cartNotPriced' })}</FooterError>
        <ActionButton fullWidth testID="price-again-button" onPress={askAgain}>
          {formatMessage({ id: 'tryAgain' })}
        </ActionButton>
      </>
    );
  }
  return (
    <VStack width="full" testID="checkout-footer">
      <ErrorText />
      {children}
    </VStack>
  );
}
