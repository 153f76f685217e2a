import { realFetch } from '../../../tools/jest/real-fetch';
import { cardProcessorOf } from '../../../sandbox/services/card-processor/processor';
import { startSandbox, type Sandbox } from '../../../sandbox/server';

import { isBadNetworkError } from '@/utils/network/bad-network-error';
import { PRESS_LIMIT_MS } from '@/utils/network/press-limit';

import type { CreditCardValues } from './credit-card';
import { getNonce } from './get-nonce';

let mockSandbox: Sandbox;
jest.mock('@/utils/environment/service-addresses', () => ({
  getServiceAddress: () => `${mockSandbox.url}/card-processor`,
}));
jest.mock('@/platform/random', () => jest.requireActual('node:crypto'));
beforeAll(async () => {
  mockSandbox = await startSandbox();
  jest.spyOn(globalThis, 'fetch').mockImplementation(realFetch as typeof fetch);
});
afterAll(() => mockSandbox.close());

const card: CreditCardValues = {
  billingAddress: {
    country: null,
    postalCode: '33132',
    unitNumber: null,
    locality: 'Miami',
    region: null,
    streetAddress: null,
  },
  cardNumber: '4242424242424242',
  cardType: 'VISA',
  expiryDate: { month: '12', year: '31' },
  nameOnCard: 'Ann Guest',
  securityCode: '987',
};

const readRecord = async () =>
  (await realFetch(`${mockSandbox.url}/__control/received?service=card-processor`)).text();

it.each([{ oaep: false }, { oaep: true }])(
  'gives the processor a card that nobody on the way can read (%p)',
  async ({ oaep }) => {
    await realFetch(`${mockSandbox.url}/__control/card-processor/algorithm`, {
      method: 'POST',
      body: JSON.stringify({ oaep }),
    });
    const processor = cardProcessorOf(mockSandbox.world);
    const encryptionDetails = processor.startExchange();
    const exchange = () => getNonce({ credit: card, encryptionDetails, sendPostalCodeOnly: true });
    const nonces = [await exchange(), await exchange()];
    expect(nonces.map((nonce) => processor.redeem(nonce, encryptionDetails.fdAccessToken))).toEqual(
      nonces.map(() => ({
        number: card.cardNumber,
        securityCode: '987',
        expiryMonth: '12',
        expiryYear: '31',
      })),
    );

    const record = await readRecord();
    expect(record).toContain('ENC_[');
    expect(record).not.toMatch(/42424242|"987"|Miami/);
    const encrypted = [...record.matchAll(/ENC_\[[^\]]+/g)].map(([text]) => text);
    expect(new Set(encrypted).size).toBe(encrypted.length);
  },
);

it('says that there is no nonce when the processor refuses', async () => {
  const encryptionDetails = {
    ...cardProcessorOf(mockSandbox.world).startExchange(),
    fdAccessToken: 'x',
  };
  await expect(
    getNonce({ credit: card, encryptionDetails, sendPostalCodeOnly: false }),
  ).rejects.toThrow('Error getting nonce');
});

it('takes a processor that never answers for a lost connection', async () => {
  jest.useFakeTimers();
  jest.mocked(fetch).mockImplementationOnce(
    (_url, init) =>
      new Promise((_resolve, reject) => {
        const aborted = Object.assign(new Error('Aborted'), { name: 'AbortError' });
        init?.signal?.addEventListener('abort', () => reject(aborted));
      }),
  );
  const encryptionDetails = cardProcessorOf(mockSandbox.world).startExchange();
  const error = getNonce({ credit: card, encryptionDetails, sendPostalCodeOnly: false }).catch(
    (thrown: unknown) => thrown,
  );
  await jest.advanceTimersByTimeAsync(0);
  await jest.advanceTimersByTimeAsync(PRESS_LIMIT_MS);
  expect(isBadNetworkError(await error)).toBe(true);
  jest.useRealTimers();
});
