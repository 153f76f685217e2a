import { useState } from 'react';

import {
  getPayPalNonce,
  getVenmoNonce,
  isVenmoAvailable,
  type PayerWalletOptions,
  type PayerWalletResult,
} from '@/platform/payer-wallets';
import { VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import type { WalletNonce } from '@/state/payment/value';
import { getConfigValue } from '@/utils/environment';

import { WalletButton } from './wallet-button';

interface Props {
  onResult: (result: WalletNonce) => void;
  onError: (error: unknown) => void;
  showLoading?: boolean;
}

function getOptions(): PayerWalletOptions {
  const config = getConfigValue({ key: 'firstData', defaultValue: undefined });
  return {
    authorization: config?.braintreeAuthorizationKey ?? '',
    billingAgreementDescription: config?.braintreeBillingAgreementDescription ?? '',
  };
}

/** Nothing when the guest left the wallet. */
async function askWallet(
  getNonce: (options: PayerWalletOptions) => Promise<PayerWalletResult>,
): Promise<WalletNonce | undefined> {
  const { error, nonce, deviceData, details } = await getNonce(getOptions());
  if (error) throw new Error(error);
  if (!nonce) return undefined;
  const device = JSON.parse(deviceData ?? '{}') as { correlation_id?: string };
  return { nonce, deviceData: device.correlation_id ?? '', details };
}

function useWallet(ask: () => Promise<WalletNonce | undefined>, { onResult, onError }: Props) {
  const [isAsking, setIsAsking] = useState(false);
  const press = async () => {
    setIsAsking(true);
    try {
      const result = await ask();
      if (result) onResult(result);
    } catch (error) {
      onError(error);
    }
    setIsAsking(false);
  };
  return { isAsking, onPress: () => void press() };
}

export function PayPalButton(props: Props) {
  const { isAsking, onPress } = useWallet(() => askWallet(getPayPalNonce), props);
  return (
    <WalletButton
      name="PayPal"
      background="#FCBB32"
      logo={<Icon name="custom:PayPalLogo" width="100px" height="26px" aria-hidden />}
      isLoading={isAsking || Boolean(props.showLoading)}
      onPress={onPress}
    />
  );
}

async function askVenmo() {
  if (!isVenmoAvailable(getOptions().authorization)) {
    throw new Error('Venmo is not available on this device');
  }
  return askWallet(getVenmoNonce);
}

export function VenmoButton(props: Props) {
  const { isAsking, onPress } = useWallet(askVenmo, props);
  return (
    <WalletButton
      name="Venmo"
      background="white"
      logo={<Icon name="custom:VenmoLogo" width="80px" height="45px" aria-hidden />}
      isLoading={isAsking || Boolean(props.showLoading)}
      onPress={onPress}
    />
  );
}

interface ExtraDisplayProps {
  isPayPalAvailable: boolean;
  isVenmoAvailable: boolean;
  onPayPalResult: Props['onResult'];
  onPayPalError: Props['onError'];
  onVenmoResult: Props['onResult'];
  onVenmoError: Props['onError'];
}

/** The wallets that can be used, below the other ways to pay. */
export const PayPalVenmoExtraDisplay = ({
  isPayPalAvailable,
  isVenmoAvailable: hasVenmo,
  ...on
}: ExtraDisplayProps) => (
  <VStack mt="$5" gap="$5">
    {isPayPalAvailable ? (
      <PayPalButton onResult={on.onPayPalResult} onError={on.onPayPalError} />
    ) : null}
    {hasVenmo ? <VenmoButton onResult={on.onVenmoResult} onError={on.onVenmoError} /> : null}
  </VStack>
);
