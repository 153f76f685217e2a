import type { OrderFragment } from '@/generated/graphql-gateway';
import { Divider, VStack } from '@/ruv/components/box';
import { useCart } from '@/state/cart/use-cart';
import { useIsSignUpAfterCartEnabled } from '@/state/experiments/use-is-sign-up-after-cart-enabled';
import { useFormatMessage } from '@/state/intl/format-message';
import { DeliveryStatus } from '@/state/order/statuses';
import { getTotals } from '@/state/order/totals';
import { useLoyaltyDiscounts } from '@/state/order/use-loyalty-discounts';
import { isDelivery, type ServiceMode } from '@/state/service-mode/modes';

import { TaxesAndFees } from '../delivery-fees';

import { DeliveryLogo } from './delivery-logo';
import { DonationsRow } from './donations-row';
import { GrandTotal } from './grand-total';
import { RenderTotals } from './render-totals';
import { TaxesAndFeesNextStep, TaxesRow } from './taxes';

interface Props {
  serverOrder: OrderFragment | null | undefined;
  serviceMode: ServiceMode | null | undefined;
  /** Nobody has asked the restaurant for a price. */
  shouldSkipPriceOrder: boolean;
  isLoading: boolean;
}

/** The cart's bill. Without a price of the restaurant it shows what the app makes of the lines. */
export function Totals({ serverOrder, serviceMode, shouldSkipPriceOrder, isLoading }: Props) {
  const formatMessage = useFormatMessage();
  const { cartEntries, calculateCartTotalWithDiscount } = useCart();
  const isSignUpAfterCart = useIsSignUpAfterCartEnabled();
  const { cartTotal, isCartTotalNegative } = calculateCartTotalWithDiscount();
  const isDeliveryOrder = isDelivery(serviceMode);
  const { delivery } = serverOrder ?? {};
  // The tip is chosen at the checkout.
  const discounts = useLoyaltyDiscounts(serverOrder);
  const totals = getTotals({ serverOrder, discounts, isDeliveryOrder, tipAmount: 0 });
  const isCartOnly = isSignUpAfterCart || isCartTotalNegative || shouldSkipPriceOrder;
  const isPending = isLoading && !isCartOnly;
  const donation = cartEntries.find(({ isDonation }) => isDonation)?.price ?? 0;

  const taxes = isDeliveryOrder ? (
    <TaxesAndFees
      isLoading={isLoading || delivery?.status === DeliveryStatus.QUOTE_REQUESTED}
      deliveryFee={totals.deliveryFee}
      deliveryFeeDiscount={totals.deliveryFeeDiscount}
      dropoffState={delivery?.dropoff?.state}
      serviceFeeCents={delivery?.serviceFeeCents ?? 0}
      smallCartFeeCents={delivery?.smallCartFeeCents ?? 0}
      geographicalFeeCents={delivery?.geographicalFeeCents ?? 0}
      taxCents={totals.taxCents}
      subTotalCents={totals.subTotalCents}
    />
  ) : (
    <TaxesRow taxCents={totals.taxCents} isLoading={isLoading} />
  );

  return (
    <>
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
        {isCartOnly ? <TaxesAndFeesNextStep /> : taxes}
        <Divider my="$1" />
        <GrandTotal cents={isCartOnly ? cartTotal : totals.grandTotal} isLoading={isPending} />
      </VStack>
      {isDeliveryOrder ? <DeliveryLogo /> : null}
    </>
  );
}
