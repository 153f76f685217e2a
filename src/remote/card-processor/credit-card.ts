export interface CardBillingAddress {
  country: string | null;
  postalCode: string;
  unitNumber: string | null;
  locality: string | null;
  region: string | null;
  streetAddress: string | null;
}

/** A card as the processors take it. Never logged, and never stored. */
export interface CreditCardValues {
  billingAddress: CardBillingAddress;
  /** Digits only. */
  cardNumber: string;
  /** Empty when the brand isn't known. */
  cardType: string;
  /** Two digits each. */
  expiryDate: { month: string; year: string } | null;
  nameOnCard: string;
  securityCode: string;
}
