import { useEffect, useEffectEvent } from 'react';

import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logTOVAREvent } from '@/state/amplitude/log-event';
import {
  getPaymentMethodId,
  isCreditCardPaymentMethod,
  isOfKind,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

function logMethodSelected(method: PaymentAccount) {
  const attributes = isCreditCardPaymentMethod(method)
    ? { paymentMethod: 'CREDIT', cardBrand: method.credit?.cardType }
    : {
        paymentMethod: isOfKind(method, 'prepaid') ? 'GIFT_CARD' : (method.accountIdentifier ?? ''),
      };
  logTOVAREvent(
    { name: CustomEventNames.PAYMENT_METHOD_SELECTED, type: EventTypes.Other, attributes },
    { skipLoggingToBraze: true },
  );
}

/** Reports with what the guest means to pay, the method that is chosen from the start included. */
export function useLogChosenMethod(method: PaymentAccount | undefined): void {
  const methodId = getPaymentMethodId(method);
  const logSelected = useEffectEvent(() => {
    if (method) logMethodSelected(method);
  });
  useEffect(() => {
    if (methodId) logSelected();
  }, [methodId]);
}
