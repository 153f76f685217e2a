/** What the processor's page makes of a card. */
export interface PageEncryptionResult {
  cryptCard: string;
  cryptCvv: string;
  integrityCheck: string;
  keyId: string;
  phase: number;
  mode: string;
  subscriberId: string;
  pieFormat: string;
}

export interface SafetechEncryptionProps {
  /** Digits only. */
  cardNumber: string;
  /** Empty where the form has none. */
  cvv: string;
  /** Either may come more than once; the first answer counts. */
  onResult: (result: PageEncryptionResult) => void;
  onError: (failure: { error: string }) => void;
}
