import { AmountLine } from '@/components/checkout/totals/amount-line';
import { DeliveryLogo } from '@/components/checkout/totals/delivery-logo';
import { DonationsRow } from '@/components/checkout/totals/donations-row';
import { GrandTotal } from '@/components/checkout/totals/grand-total';
import { RenderTotals } from '@/components/checkout/totals/render-totals';
import { TaxesRow } from '@/components/checkout/totals/taxes';
import { useCartContext } from '@/pages/cart/context';
import { Divider, VStack } from '@/ruv/components/box';
import { useCart } from '@/state/cart/use-cart';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { useFormatMessage } from '@/state/intl/format-message';
import { DeliveryStatus } from '@/state/order/statuses';

import { useCheckoutContext } from '../state/context';
import { Card } from '../widget';

import { TaxesAndFees } from './taxes-and-fees';

/** What comes on top of the food, and what the guest pays for all of it. */
function Price() {
  const formatMessage = useFormatMessage();
  const delivery = useCartContext().serverOrder?.delivery;
  const { totals, isDeliveryOrder, isPricePending } = useCheckoutContext();
  return (
    <>
      {isDeliveryOrder ? (
        <>
          <TaxesAndFees
            isLoading={isPricePending || delivery?.status === DeliveryStatus.QUOTE_REQUESTED}
            deliveryFee={totals.deliveryFee}
            deliveryFeeDiscount={totals.deliveryFeeDiscount}
            serviceFeeCents={delivery?.serviceFeeCents ?? 0}
            smallCartFeeCents={delivery?.smallCartFeeCents ?? 0}
            geographicalFeeCents={delivery?.geographicalFeeCents ?? 0}
            taxCents={totals.taxCents}
            subTotalCents={totals.subTotalCents}
          />
          <AmountLine label={formatMessage({ id: 'tip' })} amount={totals.tipAmount} />
        </>
      ) : (
        <TaxesRow taxCents={totals.taxCents} isLoading={isPricePending} />
      )}
      <Divider my="$1" />
      <GrandTotal cents={totals.grandTotal} isLoading={isPricePending} />
    </>
  );
}

/** The checkout's bill: what the restaurant has priced, with the tip that is chosen now. */
export function Totals() {
  const formatMessage = useFormatMessage();
  const { serverOrder, selectedDonationCartEntry } = useCartContext();
  const { totals, isDeliveryOrder, isPricePending } = useCheckoutContext();
  const { cartTotal, isCartTotalNegative } = useCart().calculateCartTotalWithDiscount();
  const isUnpriced = !serverOrder && !isPricePending;
  const isCartOnly = useIsSignUpAfterCartEnabled() || isCartTotalNegative || isUnpriced;
  const isPending = isPricePending && !isCartOnly;
  const donation = selectedDonationCartEntry?.price ?? 0;
  return (
    <Card gap="$0" testID="checkout-totals">
      <VStack width="full" gap="$1">
        {donation > 0 ? (
          <DonationsRow
            message={formatMessage({ id: 'donation' })}
            totalCents={donation}
            textProps={{ fontSize: 'md' }}
            isLoading={isPending}
          />
        ) : null}
        <RenderTotals
          cart={isCartOnly ? { subTotalCents: cartTotal } : serverOrder?.cart}
          otherDiscountAmount={isCartTotalNegative ? 0 : totals.additionalDiscountAmount}
          rewardDiscount={isCartTotalNegative ? 0 : totals.rewardDiscountAmount}
          isLoading={isPending}
        />
        {isUnpriced ? null : <Price />}
      </VStack>
      {isDeliveryOrder ? <DeliveryLogo /> : null}
    </Card>
  );
}
