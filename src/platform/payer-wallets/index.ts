import { hasWalletPages, openWalletPage } from '@/platform/wallet-page';

export interface PayerWalletOptions {
  /** The deployment's key at the wallets' common service. */
  authorization: string;
  billingAgreementDescription: string;
}

/** All empty when the guest left the wallet. */
export interface PayerWalletResult {
  nonce?: string;
  /** A JSON text. */
  deviceData?: string;
  details?: unknown;
  error?: string;
}

/** Their own SDKs are native; without them their pages do it, where a build names these. */
async function getNonce(
  wallet: 'paypal' | 'venmo',
  { billingAgreementDescription }: PayerWalletOptions,
): Promise<PayerWalletResult> {
  if (!hasWalletPages()) return { error: `${wallet} is not available` };
  const answer = await openWalletPage(wallet, { description: billingAgreementDescription });
  return {
    nonce: answer?.get('nonce') ?? undefined,
    deviceData: answer?.get('deviceData') ?? undefined,
  };
}

export const getPayPalNonce = (options: PayerWalletOptions): Promise<PayerWalletResult> =>
  getNonce('paypal', options);
export const getVenmoNonce = (options: PayerWalletOptions): Promise<PayerWalletResult> =>
  getNonce('venmo', options);

/** Venmo needs its app on the phone. */
export const isVenmoAvailable = (authorization: string | null | undefined): boolean =>
  Boolean(authorization) && hasWalletPages();
