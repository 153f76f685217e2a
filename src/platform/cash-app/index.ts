import { getServiceAddress } from '@/platform/build-settings';
import { openSignInPage, getSignInRedirect } from '@/platform/sign-in-page';

import { CashAppStates, type CashAppBridge, type CashAppEvent } from './types';

type Listener = (event: CashAppEvent) => void;

let listener: Listener | undefined;
/** The request that is open; an answer to an older one is nobody's. */
let current: { address?: string } = {};

const say = (name: CashAppStates, data?: unknown) => listener?.({ name, data });

/** One step of the payment. What fails is told as an event, unless a newer request has begun. */
async function step(run: (request: typeof current) => Promise<void>): Promise<void> {
  const request = current;
  try {
    await run(request);
  } catch (error) {
    if (request === current) say(CashAppStates.ERROR, error);
  }
}

async function call<T>(address: string, body?: object): Promise<T> {
  const init = body && { method: 'POST', body: JSON.stringify(body) };
  const response = await fetch(address, init);
  if (!response.ok) throw new Error(`Cash App has answered ${response.status}`);
  return (await response.json()) as T;
}

/** Cash App's own SDK is native. Without it, its service is asked where a build names the address. */
export const cashApp: CashAppBridge = {
  addChangeListener(onChange) {
    listener = onChange;
    return () => {
      listener = undefined;
      current = {};
    };
  },

  initializeCashApp(totalCents, _tax, merchantId) {
    current = {};
    void step(async (request) => {
      const service = getServiceAddress('wallets');
      if (!service) throw new Error('Cash App is not available');
      const requests = `${service}/cash-app/requests`;
      const { id } = await call<{ id: string }>(requests, { totalCents, merchantId });
      if (request !== current) return;
      request.address = `${requests}/${id}`;
      say(CashAppStates.READY_TO_AUTHORIZE);
    });
  },

  authorizeCashApp() {
    void step(async (request) => {
      const redirect = getSignInRedirect('');
      const query = new URLSearchParams({ redirect_uri: redirect });
      await openSignInPage(`${request.address}/page?${query.toString()}`, redirect);
      const { state } = await call<{ state: CashAppStates }>(request.address ?? '');
      if (request !== current) return;
      // The guest came back without an answer.
      say(state === CashAppStates.READY_TO_AUTHORIZE ? CashAppStates.TIMEOUT : state);
    });
  },

  payWithCashApp() {
    void step(async (request) => {
      const card = await call(`${request.address}/card`, {});
      if (request === current) say(CashAppStates.PAYMENT_SUCCESSFUL, card);
    });
  },
};
