export interface PayAbility {
  available?: boolean;
  /** The guest has put a card into it that the networks take. */
  hasCards?: boolean;
}

export interface GooglePayRequest {
  gateway: string;
  gatewayMerchantId: string;
  countryCode: string;
  currencyCode: string;
  /** In units of the currency. */
  total: string;
  itemLabel: string;
  payeeName: string;
}

export interface GooglePayBridge {
  isSupported: () => boolean;
  canMakePayments: (options: {
    networks: readonly string[];
    environment: string;
  }) => Promise<PayAbility | undefined>;
  /** Gives Google Pay's payment data as JSON; fails with `DISMISSED_MESSAGE` when the guest left. */
  makePaymentRequest: (request: GooglePayRequest) => Promise<string>;
}

export const DISMISSED_MESSAGE = 'User dismissed the GooglePay dialog.';

export interface ApplePayAuthorization {
  data: {
    /** JSON texts. */
    paymentData?: string;
    billingInformation?: string;
    paymentType?: string;
    displayName?: string;
  };
}

export interface ApplePayRequest {
  countryCode: string;
  currencyCode: string;
  /** In units of the currency, as are the prices. */
  total: number;
  payeeName: string;
  merchantId: string;
  itemLabel: string;
  cartLabels?: readonly string[];
  cartPrices?: readonly number[];
}

export interface Subscription {
  remove: () => void;
}

export interface ApplePayBridge {
  isSupported: () => boolean;
  canMakePayments: (options: { networks: readonly string[] }) => Promise<PayAbility | undefined>;
  addPaymentAuthorizationListener: (
    callback: (event: ApplePayAuthorization) => void,
  ) => Subscription;
  addPaymentAuthorizationClosedListener: (callback: () => void) => Subscription;
  makePaymentRequest: (request: ApplePayRequest) => void;
}
