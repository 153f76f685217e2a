import type { ReactElement } from 'react';

import { ActionButton } from '@/ruv/components/action-button';
import type { ColorValue } from '@/ruv/kit/types';

interface Props {
  /** What a screen reader says. */
  name: string;
  background: ColorValue;
  logo: ReactElement;
  isLoading: boolean;
  onPress: () => void;
}

/** A button in a wallet's own colours, which nobody but the wallet may choose. */
export const WalletButton = ({ name, background, logo, isLoading, onPress }: Props) => (
  <ActionButton
    fullWidth
    aria-label={name}
    eventName={name}
    bg={background}
    _pressed={{ bg: background }}
    startIcon={logo}
    keepIconSize
    isLoading={isLoading}
    onPress={() => onPress()}
  />
);
