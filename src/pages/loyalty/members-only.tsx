import { CardModal } from '@/components/card-modal';
import { LoyaltyNotEnrolled } from '@/components/loyalty/not-enrolled';

/** In place of what only a member has, for everybody else. */
export const MembersOnly = () => (
  <CardModal alwaysShowHeader>
    <LoyaltyNotEnrolled />
  </CardModal>
);
