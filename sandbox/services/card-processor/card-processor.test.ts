/** @jest-environment node */
import { constants, publicEncrypt, randomUUID } from 'node:crypto';
import { runInNewContext } from 'node:vm';

import { realFetch } from '../../../tools/jest/real-fetch';
import { startSandbox, type Sandbox } from '../../server';

import { cardProcessorOf } from './processor';

/**
 * Both tests share one sandbox, so a padding set by one run holds until the next call to the
 * control path.
 */
let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

/**
 * Passes the check digit: each pair 42 adds 8 + 2, and eight pairs make 80. With a 1 at the end
 * the sum is 79.
 */
const NUMBER = '4242424242424242';

/**
 * The app's half of the exchange, which `FieldKey.read` undoes.
 */
function encrypt(text: string, publicKey: string, isOaep: boolean) {
  // The exchange gives the key as bare base64, and Node wants it between PEM lines.
  const key = `-----BEGIN PUBLIC KEY-----\n${publicKey}\n-----END PUBLIC KEY-----`;
  // The hash has to be named, since Node takes SHA-1 for OAEP by default and the processor
  // decrypts with SHA-512.
  const padding = isOaep
    ? { padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha512' }
    : { padding: constants.RSA_PKCS1_PADDING };
  return `ENC_[${publicEncrypt({ key, ...padding }, Buffer.from(text)).toString('base64')}]`;
}

describe('the card processor', () => {
  it.each([false, true])('turns an encrypted card into a nonce (OAEP: %s)', async (oaep) => {
    // Has to come before the cards are sent: the processor reads a field with the padding that is
    // set when the call arrives.
    await realFetch(`${sandbox.url}/__control/card-processor/algorithm`, {
      method: 'POST',
      body: JSON.stringify({ oaep }),
    });
    // The same object that the running service uses, found by its world, so the test can open
    // exchanges and redeem nonces without a gateway.
    const processor = cardProcessorOf(sandbox.world);
    const { fdAccessToken, fdPublicKey, fdApiKey } = processor.startExchange();
    const send = (token: string, cardNumber: string) =>
      realFetch(`${sandbox.url}/card-processor/ucom/v1/account-tokens`, {
        method: 'POST',
        headers: {
          authorization: `Bearer ${token}`,
          'content-type': 'application/json',
          timestamp: String(Date.now()),
          'client-request-id': randomUUID(),
          'api-key': fdApiKey,
        },
        body: JSON.stringify({
          account: {
            type: 'CREDIT',
            credit: {
              cardNumber,
              expiryDate: {
                month: encrypt('12', fdPublicKey, oaep),
                year: encrypt('31', fdPublicKey, oaep),
              },
              securityCode: null,
            },
          },
          deviceInfo: { id: randomUUID(), kind: 'native' },
          referenceToken: { tokenType: 'CLAIM_CHECK_NONCE' },
        }),
      });
    const encrypted = encrypt(NUMBER, fdPublicKey, oaep);
    // The token is checked before the body, so a good card doesn't help a wrong token.
    expect((await send('stolen', encrypted)).status).toBe(401);
    expect((await send(fdAccessToken, NUMBER)).status).toBe(400);
    const answer = (await (await send(fdAccessToken, encrypted)).json()) as {
      token: { tokenId: string };
    };
    // This token is open too, so only its not being the nonce's own can refuse it. The failed try
    // must leave the nonce in place, or the next line would find nothing; the last one fails
    // because the nonce is spent.
    const { fdAccessToken: another } = processor.startExchange();
    expect(processor.redeem(answer.token.tokenId, another)).toBeUndefined();
    expect(processor.redeem(answer.token.tokenId, fdAccessToken)?.number).toBe(NUMBER);
    expect(processor.redeem(answer.token.tokenId, fdAccessToken)).toBeUndefined();
  });

  it('gives a page the scripts to encrypt a card by itself', async () => {
    const load = async (path: string) =>
      (await realFetch(`${sandbox.url}/card-processor/pie/v1/${path}`)).text();
    // Becomes the scripts' global object: their `var` and `function` declarations end up as its
    // properties.
    const page: Record<string, any> = {}; // eslint-disable-line @typescript-eslint/no-explicit-any
    const scripts = [await load('04123/getkey.js'), await load('encryption.js')];
    runInNewContext(scripts.join('\n'), page);
    expect(page.ValidatePANChecksum('4242424242424241')).toBe(false);
    const [number, code] = page.ProtectPANandCVV(NUMBER, '123', true);
    expect(number).not.toBe(NUMBER);
    const { pageKeys } = cardProcessorOf(sandbox.world);
    // Reading takes the key's digits off again: a 7 under a key digit 5 goes out as 2, and (2 + 10
    // - 5) % 10 is 7.
    expect([number, code].map((text) => pageKeys.read(text, page.PIE.key_id))).toEqual([
      NUMBER,
      '123',
    ]);
    expect(pageKeys.read(number, 'another')).toBeUndefined();
  });
});
