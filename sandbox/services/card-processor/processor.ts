import { randomUUID } from 'node:crypto';

import type { World } from '../../core/service';

import type { Card } from './cards';
import { FieldKey, PLAIN_PADDING } from './field-key';
import { PageKeys } from './page-keys';

const TOKEN_SECONDS = 600;

/** What the gateway and the card processor know in common: keys, access tokens and nonces. */
export class CardProcessor {
  readonly fieldKey = new FieldKey();
  readonly pageKeys = new PageKeys();
  algorithm = PLAIN_PADDING;
  private tokens = new Map<string, number>();
  private nonces = new Map<string, { card: Card; accessToken: string }>();
  private walletTokens = new Map<string, string>();

  constructor(private readonly world: World) {}

  reset(): void {
    this.algorithm = PLAIN_PADDING;
    this.tokens.clear();
    this.nonces.clear();
    this.walletTokens.clear();
    this.pageKeys.reset();
  }

  /** Everything that turns one card into a nonce. */
  startExchange() {
    const fdAccessToken = randomUUID();
    this.tokens.set(fdAccessToken, this.world.clock.now().getTime() + TOKEN_SECONDS * 1000);
    return {
      fdPublicKey: this.fieldKey.publicText,
      fdAccessToken,
      fdPublicKeyExpiresInSeconds: TOKEN_SECONDS,
      fdApiKey: 'sandbox',
      algorithm: this.algorithm,
      fdCustomerId: 'sandbox',
    };
  }

  isOpen = (accessToken: string): boolean =>
    (this.tokens.get(accessToken) ?? 0) > this.world.clock.now().getTime();

  keep(card: Card, accessToken: string): string {
    const nonce = randomUUID();
    this.nonces.set(nonce, { card, accessToken });
    return nonce;
  }

  /** The card behind a nonce: once, and only with the access token that it was made with. */
  redeem(nonce: string, accessToken: string): Card | undefined {
    const kept = this.nonces.get(nonce);
    if (kept?.accessToken !== accessToken || !this.isOpen(accessToken)) return undefined;
    this.nonces.delete(nonce);
    return kept.card;
  }

  /** What a wallet signs when the guest pays with a card that ends so. It pays once. */
  issueWalletToken(last4: string): string {
    const token = randomUUID();
    this.walletTokens.set(token, last4);
    return token;
  }

  redeemWalletToken(token: unknown): string | undefined {
    const last4 = this.walletTokens.get(String(token));
    this.walletTokens.delete(String(token));
    return last4;
  }
}

const processors = new WeakMap<World, CardProcessor>();

/** The one card processor of a sandbox. */
export function cardProcessorOf(world: World): CardProcessor {
  let processor = processors.get(world);
  if (!processor) processors.set(world, (processor = new CardProcessor(world)));
  return processor;
}
