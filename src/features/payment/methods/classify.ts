import {
  CurrentSelectedMethodType,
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

/** What the closed list shows: the method, or what the guest is adding. */
export function getCurrentSelectedMethodType({
  selectedMethodExist,
  isAddNewCardMethodSelected,
  isAddGiftCardMethodSelected,
}: {
  selectedMethodExist: boolean;
  isAddNewCardMethodSelected: boolean;
  isAddGiftCardMethodSelected: boolean;
}): CurrentSelectedMethodType {
  if (selectedMethodExist) return CurrentSelectedMethodType.SELECTED_PAYMENT_METHOD_OPTION;
  if (isAddNewCardMethodSelected) return CurrentSelectedMethodType.ADD_NEW_CARD;
  return isAddGiftCardMethodSelected
    ? CurrentSelectedMethodType.ADD_NEW_GIFT_CARD
    : CurrentSelectedMethodType.ADD_NEW_PAYMENT_METHOD;
}
