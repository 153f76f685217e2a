import { GrandTotal } from '@/components/checkout/totals/grand-total';
import { Total, TotalLabel, TotalsRow } from '@/components/checkout/totals/rows';
import { Currency } from '@/components/currency';
import { useCartContext } from '@/pages/cart/context';
import { useFormatMessage } from '@/state/intl/format-message';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';

import { useCheckoutContext } from '../../state/context';
import { Card } from '../../widget';

import { TipSelector } from './tip-selector';

/** What the guest is about to pay, and what of it the courier gets. */
export function Totals({ isDisabled }: { isDisabled: boolean }) {
  const formatMessage = useFormatMessage();
  const hideTipAmount = useFlag(LaunchDarklyFlag.HIDE_TIP_AMOUNT_CHECKOUT);
  const { shouldShowTipPercentage } = useCartContext();
  const { totals, isDeliveryOrder, isPricePending } = useCheckoutContext();
  const { subTotalCents, additionalDiscountAmount } = totals;
  const hasTip = isDeliveryOrder && !hideTipAmount;
  return (
    <Card testID="payment-totals" gap="$3" pt="$0">
      <GrandTotal cents={totals.grandTotal} isLoading={isPricePending} />
      {hasTip ? (
        <>
          <TotalsRow testID="tip-amount">
            <TotalLabel>{formatMessage({ id: 'tip' })}</TotalLabel>
            <Total>
              <Currency amount={totals.tipAmount} />
            </Total>
          </TotalsRow>
          <TipSelector
            subTotalCents={subTotalCents}
            otherDiscountAmount={additionalDiscountAmount}
            showTipPercentage={shouldShowTipPercentage(subTotalCents + additionalDiscountAmount)}
            isDisabled={isDisabled}
          />
        </>
      ) : null}
    </Card>
  );
}
