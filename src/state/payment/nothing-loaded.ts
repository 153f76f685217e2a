import { createLateCommands } from '@/utils/late-commands';

import { transformPaymentValues } from './card-values';
import { getBalance } from './payment-kinds';
import type { PaymentContextValue } from './use-payment';

const { later, start } = createLateCommands<PaymentContextValue>();

/** The commands that were given before are carried out now. */
export const startPayment = start;

/** What holds until the guest's methods are known: they are loading. */
export const NOTHING_LOADED: PaymentContextValue = {
  paymentMethods: [],
  checkoutPaymentMethodId: '',
  checkoutPaymentMethod: undefined,
  defaultPaymentMethodId: '',
  defaultReloadPaymentMethodId: '',
  prepaidReloadPaymentMethodId: '',
  setCheckoutPaymentMethodId: later('setCheckoutPaymentMethodId'),
  setDefaultPaymentMethodId: later('setDefaultPaymentMethodId'),
  setDefaultReloadPaymentMethodId: later('setDefaultReloadPaymentMethodId'),
  setPrepaidReloadPaymentMethodId: later('setPrepaidReloadPaymentMethodId'),
  haveAccountsFailed: false,
  paymentProcessor: undefined,
  isOrbital: false,
  isFirstData: false,
  canUseApplePay: false,
  canUseGooglePay: false,
  loading: true,
  savingPaymentMethods: false,
  noPaymentMethodsAvailable: false,
  addPaymentMethod: later('addPaymentMethod'),
  deletePaymentMethod: later('deletePaymentMethod'),
  getPaymentMethods: later('getPaymentMethods'),
  refreshPaymentMethods: later('refreshPaymentMethods'),
  mergePrepaidCardBalances: later('mergePrepaidCardBalances'),
  reloadPrepaidCard: later('reloadPrepaidCard'),
  getEncryptionDetails: later('getEncryptionDetails'),
  getPrepaidPaymentMethod: () => null,
  getBalanceFromPaymentMethods: getBalance,
  transformPaymentValues,
  paymentFailure: undefined,
  dismissPaymentFailure: later('dismissPaymentFailure'),
  paymentDetails: {},
  storePaymentDetails: later('storePaymentDetails'),
  clearPaymentDetails: later('clearPaymentDetails'),
  isQuickPayMethodSelected: false,
  setIsQuickPayMethodSelected: later('setIsQuickPayMethodSelected'),
  cardAddedForQuickPay: '',
  setCardAddedForQuickPay: later('setCardAddedForQuickPay'),
  cardAddedForReload: '',
  setCardAddedForReload: later('setCardAddedForReload'),
};
