/** @jest-environment node */
import { realFetch } from '../../../tools/jest/real-fetch';
import { startSandbox, type Sandbox } from '../../server';
import { cardProcessorOf } from '../card-processor/processor';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox();
});
afterAll(() => sandbox.close());

const call = (path: string, body?: object) =>
  realFetch(`${sandbox.url}/wallets/${path}`, {
    redirect: 'manual',
    ...(body && { method: 'POST', body: JSON.stringify(body) }),
  });

/** Where the page's links lead, by their texts. */
async function linksOf(path: string): Promise<Record<string, string>> {
  const page = await (await call(path)).text();
  return Object.fromEntries(
    [...page.matchAll(/<a href="([^"]*)">([^<]*)</g)].map(([, address = '', label = '']) => [
      label,
      address.replaceAll('&amp;', '&'),
    ]),
  );
}

describe('a wallet’s page', () => {
  it('answers with a payment that counts once, or says that there is none', async () => {
    const links = await linksOf('paypal?redirect_uri=http://app/&total=12.50');
    const answer = new URLSearchParams(links.Pay?.split('#')[1]);
    const processor = cardProcessorOf(sandbox.world);
    const redeemed = [0, 1].map(() => processor.redeemWalletToken(answer.get('nonce')));
    expect(redeemed).toEqual(['4242', undefined]);
    expect([links.Cancel, links.Fail]).toEqual([
      'http://app/#error=access_denied',
      'http://app/#error=server_error',
    ]);
  });

  it.each([
    ['Approve', 'authorized', 201],
    ['Decline', 'declined', 409],
    ['Go back without an answer', 'readyToAuthorize', 409],
  ])('gives Cash App’s card after "%s" as it should', async (label, state, status) => {
    const started = await call('cash-app/requests', { totalCents: 1250, merchantId: 'm' });
    const { id } = (await started.json()) as { id: string };
    const links = await linksOf(`cash-app/requests/${id}/page?redirect_uri=http://app/`);
    const back = await call(`cash-app/requests/${id}/${links[label]}`);
    expect(back.headers.get('location')).toBe('http://app/');
    expect(await (await call(`cash-app/requests/${id}`)).json()).toMatchObject({ state });
    expect((await call(`cash-app/requests/${id}/card`, {})).status).toBe(status);
  });
});
