import type { ReactNode } from 'react';

import type { CashAppVirtualCard } from '@/platform/cash-app/types';
import type { PageEncryptionResult } from '@/platform/page-encryption/types';
import type { CreditCardValues } from '@/remote/card-processor/credit-card';

import type { PaymentValues } from './card-values';

/** What PayPal or Venmo gives for one payment. */
export interface WalletNonce {
  nonce: string;
  deviceData: string;
  details?: unknown;
}

export interface CashAppDetails {
  /** A card that is good for this one payment. */
  virtualCard: CashAppVirtualCard;
  fdAccessToken: string;
  fdNonce: string;
}

/** The card that pays this order only; empty when there is none. */
export interface PaymentDetails {
  /** Its form. */
  state?: PaymentValues;
  /** What the other processor has made of it. */
  encryptionResult?: PageEncryptionResult | null;
}

/** What went wrong with the guest's methods, in words for the guest. */
export interface PaymentFailure {
  title?: string;
  body?: ReactNode;
  message: string;
  modalAppearanceEventMessage: string;
  error?: unknown;
}

/** A card that is to be kept. */
export interface NewCard extends CreditCardValues {
  /** The stored card that it replaces. */
  accountToDelete?: string;
}

export interface AddPaymentMethodOptions {
  /** The card is to load the gift card; the order's method stays. */
  isReloadMethod?: boolean;
  /** The card is to pay at the till, and no order. */
  isForTill?: boolean;
}

export interface MergedGiftCard {
  storedPaymentMethodId: string;
  balance: number | undefined;
}

export interface ReloadRequest {
  countryCode: 'US' | 'CA';
  /** The method that pays, or "APPLE_PAY" or "GOOGLE_PAY". */
  fdAccountId: string;
  /** In cents. */
  fundValue: number;
  prepaidFdAccountId: string;
  applePayDetails?: unknown;
  googlePayDetails?: unknown;
  /** What is on the gift card before, in cents. */
  prepaidBalance: number;
  /** For analytics only. */
  currencyCode?: string;
  cardType?: string;
}

export type { PageEncryptionResult };
