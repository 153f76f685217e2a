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

/** The deployment's account at the processor. */
export interface PageEncryptionSettings {
  baseUrl: string;
  pieFormat: string;
  subscriberId: string;
  mode: string;
}

export interface SafetechEncryptionProps {
  /** Missing where the deployment has no such processor: then the card fails. */
  settings: PageEncryptionSettings | undefined;
  /** Digits only. */
  cardNumber: string;
  /** Empty where the form has none. */
  cvv: string;
  /** Either may come more than once; the first answer counts. */
  onResult: (result: PageEncryptionResult) => void;
  onError: (failure: { error: string }) => void;
}
