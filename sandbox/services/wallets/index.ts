import type { CreateService, SandboxRequest, SandboxResponse } from '../../core/service';
import { cardProcessorOf, type CardProcessor } from '../card-processor/processor';

import { CashApp } from './cash-app';
import { showPage, type Choice } from './page';

const BILLING = {
  address1: '405 Biscayne Blvd',
  locality: 'Miami',
  administrativeArea: 'FL',
  postalCode: '33132',
  countryCode: 'US',
};

/** What each wallet tells the app once the guest has paid with a card that ends so. */
const ANSWERS: Record<string, (token: string, last4: string) => Record<string, string>> = {
  'google-pay': (signature, last4) => ({
    payment: JSON.stringify({
      paymentMethodData: {
        description: `Visa •••• ${last4}`,
        info: { cardNetwork: 'VISA', billingAddress: BILLING },
        tokenizationData: {
          token: JSON.stringify({ signature, protocolVersion: 'ECv1', signedMessage: '{}' }),
        },
      },
    }),
  }),
  paypal: (nonce) => ({ nonce, deviceData: JSON.stringify({ correlation_id: nonce }) }),
  venmo: (nonce) => ({ nonce, deviceData: JSON.stringify({ correlation_id: nonce }) }),
};

const NAMES: Record<string, string> = {
  'google-pay': 'Google Pay',
  paypal: 'PayPal',
  venmo: 'Venmo',
};

const CARDS: readonly [label: string, last4: string][] = [
  ['Pay', '4242'],
  ['Pay with an empty card', '0002'],
];

function showWallet(processor: CardProcessor, { path, query }: SandboxRequest): SandboxResponse {
  const wallet = path.slice(1);
  const answerOf = ANSWERS[wallet];
  if (!answerOf) return { status: 404 };
  const back = (label: string, answer: Record<string, string>): Choice => ({
    label,
    address: `${query.get('redirect_uri') ?? ''}#${new URLSearchParams(answer).toString()}`,
  });
  return showPage(NAMES[wallet]!, `${query.get('total') ?? ''} for Velkaro`, [
    ...CARDS.map(([label, last4]) =>
      back(label, answerOf(processor.issueWalletToken(last4), last4)),
    ),
    back('Cancel', { error: 'access_denied' }),
    back('Fail', { error: 'server_error' }),
  ]);
}

/**
 * The wallets' own pages, which the app opens with `redirect_uri` and `total`. Their answer comes back
 * behind a "#".
 */
export const createWalletsService: CreateService = (world) => {
  const cashApp = new CashApp();
  return {
    handle: (request) =>
      request.path.startsWith('/cash-app/requests')
        ? cashApp.handle(request)
        : showWallet(cardProcessorOf(world), request),
    reset: () => cashApp.reset(),
  };
};
