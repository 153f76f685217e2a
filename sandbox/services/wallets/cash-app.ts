import { randomUUID } from 'node:crypto';

import type { SandboxRequest, SandboxResponse } from '../../core/service';

import { showPage } from './page';

type State = 'readyToAuthorize' | 'authorized' | 'declined' | 'paid';

interface PaymentRequest {
  id: string;
  totalCents: number;
  state: State;
}

/** A number that the card processor takes, for this one payment. */
const VIRTUAL_CARD = { cardNumber: '4111111111111111', cvc: '123', expiryMonth: 3, expiryYear: 31 };

/** Nothing cheaper can be paid with it. */
const MINIMUM_CENTS = 100;

const ANSWERS: readonly [label: string, state: State | undefined][] = [
  ['Approve', 'authorized'],
  ['Decline', 'declined'],
  ['Go back without an answer', undefined],
];

/**
 * Pays in three steps: the app asks for a sum, the guest approves it on the wallet's page, the app
 * fetches a card that is good for that payment. Without an answer the request just stays as it is.
 */
export class CashApp {
  private requests = new Map<string, PaymentRequest>();

  reset = (): void => this.requests.clear();

  private start({ json }: SandboxRequest): SandboxResponse {
    const { totalCents = 0, merchantId } =
      json<{ totalCents?: number; merchantId?: string }>() ?? {};
    if (!merchantId || totalCents < MINIMUM_CENTS) return { status: 400 };
    const request: PaymentRequest = { id: randomUUID(), totalCents, state: 'readyToAuthorize' };
    this.requests.set(request.id, request);
    return { status: 201, body: request };
  }

  private showRequest(request: PaymentRequest, { query }: SandboxRequest): SandboxResponse {
    const back = query.get('redirect_uri') ?? '';
    const choices = ANSWERS.map(([label, state]) => {
      const answer = new URLSearchParams({ redirect_uri: back, ...(state && { state }) });
      return { label, address: `answer?${answer.toString()}` };
    });
    return showPage('Cash App', `${(request.totalCents / 100).toFixed(2)} for Velkaro`, choices);
  }

  private takeAnswer(request: PaymentRequest, { query }: SandboxRequest): SandboxResponse {
    const state = query.get('state');
    if (state === 'authorized' || state === 'declined') request.state = state;
    return { status: 302, headers: { location: query.get('redirect_uri') ?? '' } };
  }

  private pay(request: PaymentRequest): SandboxResponse {
    if (request.state !== 'authorized') return { status: 409, body: request };
    request.state = 'paid';
    return { status: 201, body: VIRTUAL_CARD };
  }

  handle(request: SandboxRequest): SandboxResponse {
    const [, , , id, step] = request.path.split('/');
    const { method } = request;
    if (!id) return method === 'POST' ? this.start(request) : { status: 404 };
    const found = this.requests.get(id);
    if (!found) return { status: 404 };
    if (method === 'POST') return step === 'card' ? this.pay(found) : { status: 404 };
    if (step === 'page') return this.showRequest(found, request);
    if (step === 'answer') return this.takeAnswer(found, request);
    return { body: found };
  }
}
