import { randomUUID } from '@/platform/random';
import { getConfigValue } from '@/utils/environment';
import { getServiceAddress } from '@/utils/environment/service-addresses';
import { FirstDataError, NetworkConnectionError } from '@/utils/network/errors';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';

import type { CreditCardValues } from './credit-card';

/** What the gateway gives for one exchange of a card. */
export interface EncryptionDetails {
  fdPublicKey: string;
  fdAccessToken: string;
  fdApiKey: string;
  fdCustomerId?: string | null;
  algorithm?: string | null;
}

const getFirstDataBaseUrl = (): string =>
  getServiceAddress('firstData') ??
  getConfigValue({ key: 'firstData', defaultValue: undefined })?.baseUrl ??
  '';

/** On a network that the phone has left, nobody ever answers. */
async function fetchInTime(url: string, init: RequestInit): Promise<Response> {
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), PRESS_LIMIT_MS);
  try {
    return await fetch(url, { ...init, signal: limit.signal });
  } catch (error) {
    // Given up here, it is as lost as any other: the card's details have nothing to do with it.
    throw limit.signal.aborted ? new NetworkConnectionError(error) : error;
  } finally {
    clearTimeout(timer);
  }
}

/**
 * Exchanges a card for a nonce, which pays once and only with the access token of the same details.
 * The card leaves the phone encrypted.
 */
export async function getNonce({
  credit,
  encryptionDetails: { fdPublicKey, fdAccessToken, fdApiKey, fdCustomerId, algorithm },
  sendPostalCodeOnly,
}: {
  credit: CreditCardValues;
  encryptionDetails: EncryptionDetails;
  /** Keeps the rest of the billing address to ourselves. */
  sendPostalCodeOnly: boolean;
}): Promise<string> {
  const { encryptCredit } = await import('./encrypt-credit');
  const encrypted = encryptCredit({ credit, fdPublicKey, algorithm });
  const { postalCode } = credit.billingAddress;
  const response = await fetchInTime(`${getFirstDataBaseUrl()}/ucom/v1/account-tokens`, {
    method: 'POST',
    headers: {
      Authorization: `Bearer ${fdAccessToken}`,
      'Content-Type': 'application/json',
      Timestamp: String(Date.now()),
      'Client-Request-Id': randomUUID(),
      'Api-Key': fdApiKey,
    },
    body: JSON.stringify({
      account: {
        credit: {
          ...encrypted,
          billingAddress: sendPostalCodeOnly ? { postalCode } : credit.billingAddress,
        },
        type: 'CREDIT',
      },
      deviceInfo: { id: randomUUID(), kind: 'native' },
      referenceToken: { tokenType: 'CLAIM_CHECK_NONCE' },
      ...(fdCustomerId ? { fdCustomerId } : undefined),
    }),
  });
  if (!response.ok) throw new FirstDataError('Error getting nonce', new Error(response.statusText));
  const answer = (await response.json()) as { token?: { tokenId?: string } };
  const nonce = answer.token?.tokenId;
  if (!nonce) throw new FirstDataError('Error getting nonce', new Error('No nonce in the answer'));
  return nonce;
}
