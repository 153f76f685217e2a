import { sha512 } from '@noble/hashes/sha2.js';
import { mgf1, OAEP, PKCS1_KEM } from 'micro-rsa-dsa-dh/rsa.js';

import type { CreditCardValues } from './credit-card';
import { readPublicKey } from './public-key';

/** The padding that the processor means when it names none. */
const PLAIN_PADDING = 'RSA/NONE/PKCS1Padding';

interface EncryptionInput {
  credit: CreditCardValues;
  /** The key without the marker lines of its PEM form. */
  fdPublicKey: string;
  algorithm?: string | null;
}

function createEncrypter({ fdPublicKey, algorithm }: Omit<EncryptionInput, 'credit'>) {
  const key = readPublicKey(fdPublicKey);
  const isPlain = !algorithm || algorithm === PLAIN_PADDING;
  const scheme = isPlain ? PKCS1_KEM : OAEP(sha512, mgf1(sha512));
  return (text: string) => {
    const encrypted = scheme.encrypt(key, new TextEncoder().encode(text));
    return `ENC_[${btoa(String.fromCharCode(...encrypted))}]`;
  };
}

/** Encrypts what is secret about a card, each field by itself. The rest stays as it is. */
export function encryptCredit({ credit, ...keyInput }: EncryptionInput) {
  const encrypt = createEncrypter(keyInput);
  const { expiryDate, securityCode } = credit;
  return {
    ...credit,
    cardNumber: encrypt(credit.cardNumber),
    expiryDate: expiryDate && {
      month: encrypt(expiryDate.month),
      year: encrypt(expiryDate.year),
    },
    securityCode: securityCode ? encrypt(securityCode) : null,
  };
}
