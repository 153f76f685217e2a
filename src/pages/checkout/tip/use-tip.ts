import { useEffectEvent, useLayoutEffect } from 'react';

import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { getTipCents, useShouldShowTipPercentage, type TipRequest } from '@/state/order/tips';

import { useCheckoutContext, type CheckoutState } from '../state/context';

/** The courier's tip. A delivery starts with one, which the guest may change. */
export function useTip() {
  const {
    tipAmount,
    tipSelection,
    setCheckoutState,
    totals: { subTotalCents, additionalDiscountAmount },
    isPaymentType,
  } = useCheckoutContext();
  const isGiftCardOn = useFlag(LaunchDarklyFlag.ENABLE_GIFT_CARD);
  const showTipPercentage = useShouldShowTipPercentage()(subTotalCents + additionalDiscountAmount);

  const change = (changes: Partial<CheckoutState>) =>
    setCheckoutState((state) => ({ ...state, ...changes }));
  const updateTipAmount = (request: TipRequest) =>
    change({ tipAmount: getTipCents(request, tipSelection, showTipPercentage) });

  // With a gift card that can't pay yet, the guest is asked for nothing more.
  const isDisabled = isPaymentType.prepaid && !isGiftCardOn;
  const isMissing = !isDisabled && !tipSelection.isOtherSelected && tipAmount <= 0;
  const fillIn = useEffectEvent(() =>
    updateTipAmount({ subTotalCents, otherDiscountAmount: additionalDiscountAmount }),
  );
  // Before the page is drawn: with the tip, a gift card may hold too little.
  useLayoutEffect(() => {
    if (isMissing) fillIn();
  }, [isMissing, showTipPercentage, subTotalCents, additionalDiscountAmount]);

  return {
    tipAmount,
    tipSelection,
    subTotalCents,
    otherDiscountAmount: additionalDiscountAmount,
    showTipPercentage,
    setTipSelection: (selection: CheckoutState['tipSelection']) =>
      change({ tipSelection: selection }),
    updateTipAmount,
  };
}
