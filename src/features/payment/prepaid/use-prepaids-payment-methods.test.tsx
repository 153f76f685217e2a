import type { PaymentAccount } from '@/state/payment/payment-kinds';

import { renderHookInApp } from '../../../../tools/jest/render-in-app';

import { usePrepaidsPaymentMethods } from './use-prepaids-payment-methods';

const cardOf = (id: string, expiryYear = '99') =>
  ({
    accountIdentifier: id,
    fdAccountId: `fd-${id}`,
    credit: { cardType: 'VISA', expiryMonth: '12', expiryYear },
  }) as PaymentAccount;
const paypal = { fdAccountId: 'PAYPAL', paypal: {} } as PaymentAccount;
const paymentMethods = [paypal, cardOf('old', '20'), cardOf('gold'), cardOf('blue')];

it.each([
  ['every card that still holds', {}, '', ['gold', 'blue'], 'gold'],
  ['no stored card', { EXISTING_METHOD: false }, '', [], undefined],
  ['the card that was entered for it', { EXISTING_METHOD: false }, 'fd-blue', ['blue'], 'blue'],
  ['the same where only wallets can', { CREDIT: false }, 'blue', ['blue'], 'blue'],
])('lets a gift card be loaded with %s', (_what, flag, cardAddedForReload, offered, chosen) => {
  const setPrepaidReloadPaymentMethodId = jest.fn();
  const { result } = renderHookInApp(usePrepaidsPaymentMethods, {
    flags: {
      'enable-prepaid-payment-methods': { EXISTING_METHOD: true, CREDIT: true, ...flag },
    },
    payment: {
      paymentMethods,
      prepaidReloadPaymentMethodId: chosen ?? 'gold',
      setPrepaidReloadPaymentMethodId,
      cardAddedForReload,
      isOrbital: false,
    },
  });
  const { reloadPaymentMethods, selectedReloadPaymentMethod } = result.current;
  expect(reloadPaymentMethods.map(({ accountIdentifier }) => accountIdentifier)).toEqual(offered);
  expect(selectedReloadPaymentMethod?.accountIdentifier).toBe(chosen);
});
