import { CardModal } from '@/components/card-modal';
import { LoyaltyLoader } from '@/components/loaders/loading-animation';

/** Until it is known what the page is about. */
export const IncentiveLoadingPage = () => (
  <CardModal alwaysShowHeader isLoading>
    <LoyaltyLoader />
  </CardModal>
);
