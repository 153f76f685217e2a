import { readDollars } from '@/components/checkout/tips/read-tip';
import { TipChoice } from '@/components/checkout/tips/tip-choice';
import { Header } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';

import { useCheckoutContext } from '../state/context';
import { useCheckoutValidation } from '../validation';
import { Card } from '../widget';

import { useTip } from './use-tip';

/** What the courier gets. An amount that can't be given stays as typed, and says so. */
export function TipSelector() {
  const formatMessage = useFormatMessage();
  const tip = useTip();
  const { isCheckoutLoading, isSubmittingOrder } = useCheckoutContext();
  const { validate } = useCheckoutValidation();
  const error = isCheckoutLoading
    ? undefined
    : validate().find(({ placement }) => placement === 'tipAmount');

  const type = (amount: string | undefined) => {
    if (amount === undefined) return;
    const dollars = readDollars(amount);
    tip.setTipSelection({ ...tip.tipSelection, isOtherSelected: true, otherAmount: dollars });
    tip.updateTipAmount({
      subTotalCents: tip.subTotalCents,
      otherDiscountAmount: tip.otherDiscountAmount,
      newTipOption: 'dollar',
      newTipAmount: dollars ?? 0,
    });
  };
  return (
    <Card testID="checkout-tip">
      <Header variant="headerTwo" mb="$0">
        {formatMessage({ id: 'deliveryTip' })}
      </Header>
      <TipChoice
        tip={tip}
        emptyAmount={undefined}
        label={formatMessage({ id: 'addTipAmount' })}
        placeholder="$0.00"
        onType={type}
        errorMessage={error?.message}
        isDisabled={isSubmittingOrder}
        isEntryDisabled={isCheckoutLoading}
      />
    </Card>
  );
}
