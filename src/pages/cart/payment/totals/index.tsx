import { Currency } from '@/components/currency';
import { GrandTotal } from '@/components/checkout/totals/grand-total';
import { Total, TotalLabel, TotalsRow } from '@/components/checkout/totals/rows';
import { LoadingAnimation } from '@/components/loaders/loading-animation';
import type { OrderFragment } from '@/generated/graphql-gateway';
import { VStack } from '@/ruv/components/box';
import { useFormatMessage } from '@/state/intl/format-message';
import { useTotalTipCalculations } from '@/state/order/tips';
import type { ServiceMode } from '@/state/service-mode/modes';

import { useCartContext } from '../../context';
import { TipSelector } from './tip-selector';

const TotalsContainer = VStack.withConfig({
  gap: '$3',
  py: '$4',
  borderBottomWidth: 1,
  borderColor: 'token.border-color-default',
});

interface Props {
  serverOrder: OrderFragment | null | undefined;
  serviceMode: ServiceMode | null;
  isDisabled: boolean;
  isLoading: boolean;
}

/** What the guest is about to pay, above the older checkout's button. */
export function Totals({ serverOrder, serviceMode, isDisabled, isLoading }: Props) {
  const formatMessage = useFormatMessage();
  const { tipAmount, shouldShowTipPercentage } = useCartContext();
  const {
    cart,
    isDeliveryOrder,
    hideTipAmount,
    serverOrderTip,
    subTotalCents: subTotal,
    additionalDiscountAmount,
  } = useTotalTipCalculations({ serverOrder, serviceMode });
  if (isLoading) return <LoadingAnimation />;

  const subTotalCents = subTotal ?? 0;
  const hasTip = isDeliveryOrder && !hideTipAmount;
  return (
    <TotalsContainer>
      <GrandTotal cart={cart} serverOrderTip={serverOrderTip} tipAmount={hasTip ? tipAmount : 0} />
      {hasTip ? (
        <>
          <TotalsRow testID="tip-amount">
            <TotalLabel>{formatMessage({ id: 'tip' })}</TotalLabel>
            <Total>
              <Currency amount={tipAmount} />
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
    </TotalsContainer>
  );
}
