/*
 * Answers calls by their path: one takes an encrypted card and gives a nonce, the others hand out
 * scripts. A card passes through `makeNonce`, which checks the access token, then the call's form,
 * then decrypts the fields and tests the number before it keeps the card. Keys, tokens and nonces
 * live in the `CardProcessor` of the sandbox's world, not here, so whoever asks `cardProcessorOf`
 * for the same world can open an exchange beforehand and redeem the nonce afterwards.
 */
import type { CreateService, SandboxRequest, SandboxResponse, Service } from '../../core/service';

import { isCardNumber, type Card } from './cards';
import { OAEP_PADDING, PLAIN_PADDING } from './field-key';
import { ENCRYPTION_SCRIPT } from './page-keys';
import { cardProcessorOf, type CardProcessor } from './processor';

const TOKENS_PATH = '/ucom/v1/account-tokens';
/**
 * The middle part may be any word, such as `04123`; it has no influence on the key.
 */
const KEY_PATH = /^\/pie\/v1\/\w+\/getkey\.js$/;
const UUID = /^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/;

interface TokenInput {
  account?: {
    type?: string;
    credit?: {
      cardNumber?: string;
      expiryDate?: { month?: string; year?: string } | null;
      securityCode?: string | null;
    };
  };
  deviceInfo?: { id?: string; kind?: string };
  referenceToken?: { tokenType?: string };
}

const refuse = (status: number, message: string): SandboxResponse => ({
  status,
  body: { code: String(status), message },
});

/**
 * Each load of the key script makes a new key, so a stored copy could name one that a reset has
 * cleared.
 */
const script = (body: string): SandboxResponse => ({
  headers: { 'content-type': 'text/javascript; charset=utf-8', 'cache-control': 'no-store' },
  body,
});

/** What is wrong with the call itself. */
function faultIn({ headers }: SandboxRequest, input: TokenInput): string | undefined {
  if (!headers['content-type']?.startsWith('application/json')) return 'Content-Type';
  // Milliseconds since 1970 have 13 digits; only the form counts, not the age.
  if (!/^\d{13}$/.test(headers.timestamp ?? '')) return 'Timestamp';
  if (!UUID.test(headers['client-request-id'] ?? '')) return 'Client-Request-Id';
  if (headers['api-key'] !== 'sandbox') return 'Api-Key';
  if (!UUID.test(input.deviceInfo?.id ?? '')) return 'deviceInfo';
  return input.referenceToken?.tokenType === 'CLAIM_CHECK_NONCE' ? undefined : 'referenceToken';
}

/** The card, when every field of it was encrypted for this processor. */
function readCard(processor: CardProcessor, input: TokenInput): Card | undefined {
  const { cardNumber, expiryDate, securityCode } = input.account?.credit ?? {};
  // Takes the padding of this moment, so a switch applies from the next call on.
  const read = (value: unknown) => processor.fieldKey.read(value, processor.algorithm);
  const number = read(cardNumber);
  const expiryMonth = read(expiryDate?.month);
  const expiryYear = read(expiryDate?.year);
  // No code at all is fine and stays null; a code that is there but can't be read gives undefined,
  // which refuses the card.
  const code = securityCode == null ? null : read(securityCode);
  if (!number || !expiryMonth || !expiryYear || code === undefined) return undefined;
  return { number, expiryMonth, expiryYear, securityCode: code };
}

function makeNonce(processor: CardProcessor, request: SandboxRequest): SandboxResponse {
  // Without a bearer token this is an empty string, which no exchange gives out, so the answer is
  // 401.
  const [, accessToken = ''] = /^Bearer (.+)$/.exec(request.headers.authorization ?? '') ?? [];
  if (!processor.isOpen(accessToken)) return refuse(401, 'The access token does not hold');
  const input = request.json<TokenInput>();
  const fault = input ? faultIn(request, input) : 'body';
  if (!input || fault) return refuse(400, `Missing or wrong: ${fault}`);
  const card = readCard(processor, input);
  if (!card || !isCardNumber(card.number)) return refuse(400, 'The card can not be read');
  return { status: 201, body: { token: { tokenId: processor.keep(card, accessToken) } } };
}

/**
 * Turns encrypted cards into nonces, and gives out the scripts with which a page encrypts a card by
 * itself. `POST /__control/card-processor/algorithm {oaep: true}` switches the padding.
 */
export const createCardProcessorService: CreateService = (world): Service => {
  const processor = cardProcessorOf(world);
  return {
    handle(request) {
      const { method, path } = request;
      if (method === 'POST' && path === TOKENS_PATH) return makeNonce(processor, request);
      if (KEY_PATH.test(path)) return script(processor.pageKeys.keyScript);
      return path === '/pie/v1/encryption.js' ? script(ENCRYPTION_SCRIPT) : { status: 404 };
    },
    control({ path, json }) {
      if (path !== '/algorithm') return { status: 404 };
      processor.algorithm = json<{ oaep?: boolean }>()?.oaep ? OAEP_PADDING : PLAIN_PADDING;
      return { status: 204 };
    },
    reset: () => processor.reset(),
  };
};
