import { ActionButton } from '@/ruv/components/action-button';
import { useFormatMessage } from '@/state/intl/format-message';

import type { useLinking } from './use-linking';

interface Props {
  linking: ReturnType<typeof useLinking>;
  isLoading: boolean;
  isAuthenticated: boolean;
  onConnect: () => void;
  onSignInToConnect: () => void;
  onRedeemOffers: () => void;
}

/** The page's one action: the next step on the guest's way to the partner's offers. */
export function MarquellFooter({
  linking,
  isLoading,
  isAuthenticated,
  onConnect,
  onSignInToConnect,
  onRedeemOffers,
}: Props) {
  const formatMessage = useFormatMessage();
  const { hasCode, isLinked, isLinking, eligibility, setIsSheetOpen, signInToLink } = linking;
  const isKnown = isAuthenticated || Boolean(eligibility?.isExistingUser);

  if (isLoading) {
    return (
      <ActionButton fullWidth isLoading>
        {' '}
      </ActionButton>
    );
  }
  if (hasCode) {
    return (
      <ActionButton
        fullWidth
        isLoading={isLinking}
        onPress={() => (isKnown ? setIsSheetOpen(true) : signInToLink())}
      >
        {formatMessage({ id: isKnown ? 'marquellLinkAccounts' : 'marquellSignUpSignIn' })}
      </ActionButton>
    );
  }
  if (!isAuthenticated) {
    return (
      <ActionButton fullWidth onPress={onSignInToConnect}>
        {formatMessage({ id: 'marquellSignUpSignIn' })}
      </ActionButton>
    );
  }
  return (
    <ActionButton fullWidth onPress={isLinked ? onRedeemOffers : onConnect}>
      {formatMessage({ id: isLinked ? 'redeemOffers' : 'marquellLinkAccounts' })}
    </ActionButton>
  );
}
