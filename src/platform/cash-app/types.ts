export enum CashAppStates {
  LOADING = 'loading',
  AUTHORIZING = 'authorizing',
  READY_TO_AUTHORIZE = 'readyToAuthorize',
  DECLINED = 'declined',
  AUTHORIZED = 'authorized',
  PAYMENT_SUCCESSFUL = 'paymentSuccessful',
  ERROR = 'error',
  TIMEOUT = 'timeout',
}

/** A card that is good for one payment. */
export interface CashAppVirtualCard {
  cardNumber: string;
  cvc: string;
  expiryMonth: number | string;
  expiryYear: number | string;
}

export interface CashAppEvent {
  name: CashAppStates;
  /** The card after a successful payment: never to be logged. */
  data?: unknown;
}

/** A payment in steps, each of which is answered by an event. */
export interface CashAppBridge {
  /** Gives the function that ends listening, and the payment with it. */
  addChangeListener: (listener: (event: CashAppEvent) => void) => () => void;
  /** Both sums in cents. */
  initializeCashApp: (
    total: number,
    tax: number,
    merchantId: string,
    isProduction: boolean,
  ) => void;
  authorizeCashApp: () => void;
  payWithCashApp: () => void;
}
