import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import {
  CardTypes,
  getBalance,
  isCreditCardNotExpired,
  isCreditCardPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { useUIContext } from '@/state/ui';

import { getMethodKind } from './method-icon';

const NAMES: Partial<Record<CardTypes, MessageId>> = {
  [CardTypes.APPLE_PAY]: 'applePay',
  [CardTypes.GOOGLE_PAY]: 'googlePay',
  [CardTypes.GIFT_CARD]: 'giftCard',
  [CardTypes.CASH]: 'cash',
  [CardTypes.PAYPAL]: 'paypal',
  [CardTypes.VENMO]: 'venmo',
  [CardTypes.CASHAPP]: 'cashAppPay',
};

/** What a method is called, and what tells it from others of its kind. */
export function useMethodTexts(): (method: PaymentAccount) => { name: string; details: string[] } {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useUIContext();

  return (method) => {
    const kind = getMethodKind(method);
    const { credit, prepaid } = method;
    if (credit && isCreditCardPaymentMethod(method)) {
      const { alias, expiryMonth, expiryYear } = credit;
      const expiry = formatMessage({ id: isCreditCardNotExpired(credit) ? 'expire' : 'expired' });
      return {
        name: kind ?? formatMessage({ id: 'card' }),
        details: [
          ...(alias ? [`${formatMessage({ id: 'endsIn' }).toLowerCase()} ${alias}`] : []),
          `${expiry} ${expiryMonth}/${expiryYear}`,
        ],
      };
    }
    const id = kind && NAMES[kind];
    return {
      name: id ? formatMessage({ id } as { id: 'cash' }) : '',
      details: prepaid ? [formatCurrencyForUser(getBalance(method))] : [],
    };
  };
}
