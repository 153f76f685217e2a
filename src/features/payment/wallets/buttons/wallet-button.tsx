import type { ReactElement } from 'react';

import { ActionButton } from '@/ruv/components/action-button';
import { HStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Text } from '@/ruv/components/text';
import type { ColorValue } from '@/ruv/kit/types';
import { useFormatMessage } from '@/state/intl/format-message';

function CashAppLogo() {
  const formatMessage = useFormatMessage();
  return (
    <HStack alignItems="center" gap="$2">
      <Icon variant="cashAppLogoMark" size="6" aria-hidden />
      <Text color="white" fontSize={20} fontWeight="bold">
        {formatMessage({ id: 'cashAppPay' })}
      </Text>
    </HStack>
  );
}

interface Look {
  /** What a screen reader says. */
  name: string;
  background: ColorValue;
  logo: ReactElement;
}

/** Each wallet has its own colours, which nobody else may choose. */
const LOOKS = {
  PAYPAL: {
    name: 'PayPal',
    background: '#FCBB32',
    logo: <Icon name="custom:PayPalLogo" width="100px" height="26px" aria-hidden />,
  },
  VENMO: {
    name: 'Venmo',
    background: '#008CFF',
    logo: <Icon name="custom:VenmoLogo" width="57px" height="32px" aria-hidden />,
  },
  CASHAPP: { name: 'Cash App Pay', background: 'black', logo: <CashAppLogo /> },
} satisfies Record<string, Look>;

export type ButtonWallet = keyof typeof LOOKS;

export const hasWalletButton = (methodId: string): methodId is ButtonWallet =>
  Object.hasOwn(LOOKS, methodId);

interface Props {
  wallet: ButtonWallet;
  isLoading?: boolean;
  isDisabled?: boolean;
  onPress: () => void;
}

/** Goes on with a wallet, which opens once the order is placed. */
export function WalletButton({ wallet, isLoading = false, isDisabled = false, onPress }: Props) {
  const { name, background, logo } = LOOKS[wallet];
  return (
    <ActionButton
      fullWidth
      testID={`pay-with-${wallet}`}
      aria-label={name}
      eventName={name}
      bg={background}
      _pressed={{ bg: background }}
      // On the usual grey, a white name couldn't be read.
      _disabled={{ bg: background, opacity: 0.4 }}
      startIcon={logo}
      keepIconSize
      isLoading={isLoading}
      disabled={isDisabled}
      onPress={onPress}
    />
  );
}
