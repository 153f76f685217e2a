import { useState } from 'react';

import { readDollars } from '@/components/checkout/tips/read-tip';
import { TipChoice } from '@/components/checkout/tips/tip-choice';
import { useCartContext } from '@/pages/cart/context';
import { useFormatMessage } from '@/state/intl/format-message';
import { computeTipAmountCents } from '@/state/order/tips';
import { checkIfValidTip } from '@/state/payment/valid-tip';

interface Props {
  /** Both in cents. */
  subTotalCents: number;
  otherDiscountAmount: number;
  showTipPercentage: boolean;
  isDisabled: boolean;
}

/** What the courier gets. An amount that can't be given counts as none. */
export function TipSelector({ isDisabled, ...order }: Props) {
  const formatMessage = useFormatMessage();
  const { tipAmount, tipSelection, setTipSelection, updateTipAmount } = useCartContext();
  const [typed, setTyped] = useState<string>();

  const read = (amount: string): number | undefined => {
    const dollars = readDollars(amount);
    const isValid =
      dollars !== undefined &&
      checkIfValidTip({
        tipAmount: computeTipAmountCents(dollars),
        subTotalCents: order.subTotalCents,
      });
    return isValid ? dollars : undefined;
  };
  const findError = () => {
    if (typed === undefined || read(typed) !== undefined) return undefined;
    return formatMessage({ id: typed ? 'tipAmountMaxError' : 'tipAmountError' });
  };
  const type = (amount: string | undefined) => {
    setTyped(amount);
    if (amount === undefined) return;
    const dollars = read(amount) ?? 0;
    setTipSelection({ ...tipSelection, isOtherSelected: true, otherAmount: dollars });
    updateTipAmount({
      subTotalCents: order.subTotalCents,
      otherDiscountAmount: order.otherDiscountAmount,
      newTipOption: 'dollar',
      newTipAmount: dollars,
    });
  };
  return (
    <TipChoice
      tip={{ ...order, tipAmount, tipSelection, setTipSelection, updateTipAmount }}
      emptyAmount={0}
      label={formatMessage({ id: 'tipField' })}
      onType={type}
      errorMessage={findError()}
      isDisabled={isDisabled}
    />
  );
}
