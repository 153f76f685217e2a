import { LoyaltyRewardsLogo } from '@/components/loyalty-rewards-logo';
import { ActionButton } from '@/ruv/components/action-button';
import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { useAuthContext } from '@/state/auth';
import { useFormatMessage } from '@/state/intl/format-message';
import { isCA } from '@/utils/environment';
import { routes } from '@/utils/routing/routes';

import { HistoryCard } from './points-expiration-card';

/** For guests who aren't signed in. */
export function HistorySignUp() {
  const formatMessage = useFormatMessage();
  const { openSignInModal } = useAuthContext();
  return (
    <HistoryCard testID="history-sign-up-card">
      <LoyaltyRewardsLogo />
      <Text textAlign="center">{formatMessage({ id: 'loyaltyHistorySignUp' })}</Text>
      <ActionButton fullWidth onPress={() => openSignInModal()}>
        {formatMessage({ id: 'signInUp' })}
      </ActionButton>
      <LinkBase isUnderlined py="$3" to={isCA ? routes.zuRewards : routes.tamsel}>
        {formatMessage({ id: 'learnMore' })}
      </LinkBase>
    </HistoryCard>
  );
}
