import { CardModal } from '@/components/card-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { LoadingIndicator } from '@/components/loaders/loading-indicator';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';
import { useLoyaltyContext } from '@/state/loyalty';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

function Body() {
  const { loyaltyUserId } = useLoyaltyUserId();
  const { isAccountMissing, refetchLoyaltyUser } = useLoyaltyContext();
  if (!loyaltyUserId) return <LoyaltyNotEnrolled />;
  // A member isn't told to sign up.
  if (!isAccountMissing) return <LoadingIndicator />;
  return (
    <BlankScreen
      context={{ reason: 'No loyalty user after loading' }}
      onReload={refetchLoyaltyUser}
    />
  );
}

/** In place of what only a member has, while there is no member's account. */
export const MembersOnly = () => (
  <CardModal alwaysShowHeader>
    <Body />
  </CardModal>
);
