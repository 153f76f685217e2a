import { useFormatMessage } from '@/state/intl/format-message';
import { useOffersList } from '@/state/order/offers-list';
import { useLastKnown } from '@/utils/hooks/use-last-known';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { IncentiveDetails } from '../incentive/details';
import { IncentiveLoadingPage } from '../incentive/loading-page';
import { useLeaveWhenMissing } from '../incentive/use-leave-when-missing';
import { findOffer } from './find-offer';

/** The page of one offer, by its id at the loyalty engine. */
export function OffersDetail() {
  const formatMessage = useFormatMessage();
  const { loyaltyEngineId } = useRoute<{ loyaltyEngineId: string }>().params;
  const list = useOffersList();
  // An offer that has been used leaves the lists, while its code still shows here.
  const found = useLastKnown(findOffer(list, loyaltyEngineId), loyaltyEngineId);

  useLeaveWhenMissing(
    !found && !list.loading,
    formatMessage({ id: 'incentiveFeedbackInvalidStore' }, { incentiveType: 'offer' }),
    routes.offers,
  );
  // What the loyalty engine hasn't listed yet isn't refused.
  if (!found || (list.loading && !found.isListed)) return <IncentiveLoadingPage />;
  return <IncentiveDetails selectedIncentive={found.offer} isListed={found.isListed} />;
}
