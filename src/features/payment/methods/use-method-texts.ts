import { useFormatMessage } from '@/state/intl/format-message';
import {
  getBalance,
  isCreditCardNotExpired,
  isCreditCardPaymentMethod,
  kindOf,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';
import { useFormatMoney } from '@/state/ui/money';

import { getBrand, LOOKS } from './method-icon';

/** What a method is called, and what tells it from others of its kind. */
export function useMethodTexts(): (method: PaymentAccount) => { name: string; details: string[] } {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForUser } = useFormatMoney();

  return (method) => {
    const kind = kindOf(method);
    const name = kind ? formatMessage({ id: LOOKS[kind].name }) : '';
    const { credit, prepaid } = method;
    if (credit && isCreditCardPaymentMethod(method)) {
      const { alias, expiryMonth, expiryYear } = credit;
      const expiry = formatMessage({ id: isCreditCardNotExpired(credit) ? 'expire' : 'expired' });
      return {
        name: getBrand(method) ?? name,
        details: [
          ...(alias ? [`${formatMessage({ id: 'endsIn' }).toLowerCase()} ${alias}`] : []),
          ...(expiryMonth && expiryYear ? [`${expiry} ${expiryMonth}/${expiryYear}`] : []),
        ],
      };
    }
    return { name, details: prepaid ? [formatCurrencyForUser(getBalance(method))] : [] };
  };
}
