import { useEffect } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import {
  getTipCents,
  useShouldShowTipPercentage,
  type TipRequest,
  type TipSelection,
} from '@/state/order/tips';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

import { useCheckoutContext, type CheckoutState } from './context';

/** What the courier gets, and the ways to change it. */
export function useTip() {
  const {
    totals: { subTotalCents, additionalDiscountAmount },
    tipAmount,
    tipSelection,
    tipIsLocked: isTipLocked,
    setCheckoutState,
    isPaymentType,
    showReloadPaymentMethods,
    paymentMethods,
    reloadPaymentValues,
  } = useCheckoutContext();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const showTipPercentage = useShouldShowTipPercentage()(subTotalCents + additionalDiscountAmount);
  const isDisabled =
    (isPaymentType.prepaid && !isGiftCardOn) ||
    (showReloadPaymentMethods && paymentMethods.length > 0 && !reloadPaymentValues.saveCard);

  const change = (changes: Partial<CheckoutState>) =>
    setCheckoutState((state) => ({ ...state, ...changes }));
  const updateTipAmount = useStableCallback((request: TipRequest): void =>
    change({ tipAmount: getTipCents(request, tipSelection, showTipPercentage) }),
  );

  // A guest who says nothing gives what most give.
  const isUnsaid =
    !isDisabled && !tipSelection.isOtherSelected && tipAmount <= 0 && subTotalCents > 0;
  useEffect(() => {
    if (isUnsaid) updateTipAmount({ subTotalCents, otherDiscountAmount: additionalDiscountAmount });
  }, [isUnsaid, subTotalCents, additionalDiscountAmount, updateTipAmount]);

  return {
    tipAmount,
    tipSelection,
    isTipLocked,
    subTotalCents,
    additionalDiscountAmount,
    showTipPercentage,
    isDisabled,
    setTipAmount: (cents: number) => change({ tipAmount: cents }),
    setTipSelection: (selection: TipSelection) => change({ tipSelection: selection }),
    setTipIsLocked: (isLocked: boolean) => change({ tipIsLocked: isLocked }),
    updateTipAmount,
  };
}
