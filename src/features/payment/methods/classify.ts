import {
  findGiftCard,
  findPaymentMethod,
  type PaymentAccount,
} from '@/state/payment/payment-kinds';

export const classifyPaymentMethods = (methods: readonly PaymentAccount[], selectedId: string) => {
  const selectedMethod = findPaymentMethod(methods, selectedId);
  return {
    selectedMethod,
    prepaidPaymentMethod: findGiftCard(methods),
    unSelectedMethods: methods.filter((method) => method !== selectedMethod),
  };
};
