import { CardModal } from '@/components/card-modal';
import { BlankScreen } from '@/components/error-pages/blank-screen';
import { useAuthRequiredInModal } from '@/pages/auth/auth-required';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyContext } from '@/state/loyalty';
import { useOffersList } from '@/state/order/offers-list';
import { useLastKnown } from '@/utils/hooks/use-last-known';
import { useRumPageView } from '@/utils/performance/use-rum-page-view';
import { routes } from '@/utils/routing/routes';
import { useRoute } from '@/utils/routing/use-route';

import { IncentiveDetails } from '../incentive/details';
import { IncentiveLoadingPage } from '../incentive/loading-page';
import { useLeaveWhenMissing } from '../incentive/use-leave-when-missing';
import { MembersOnly } from '../members-only';
import { findOffer } from './find-offer';

/** The page of one offer, by its id at the loyalty engine. */
export function OffersDetail() {
  const formatMessage = useFormatMessage();
  const { loyaltyEngineId } = useRoute<{ loyaltyEngineId: string }>().params;
  const list = useOffersList();
  useRumPageView('loyalty-offers-detail', 'Loyalty Offers Detail');
  // An offer that has been used leaves the lists, while its code still shows here.
  const found = useLastKnown(findOffer(list, loyaltyEngineId), loyaltyEngineId);

  const { loyaltyUserId } = useLoyaltyContext();
  const isReloading = useAppSelector(selectors.loyalty.selectOffersLoading);
  const hasBeenListed = useLastKnown(found?.isListed || undefined, loyaltyEngineId);
  // Without an answer nobody has said that the guest can't have it.
  const isUnanswered = list.hasFailed && !hasBeenListed;
  const isMissing = !found && !list.loading && !isUnanswered;
  // It may be a personal one, which shows to its guest only.
  useAuthRequiredInModal(!isMissing);
  useLeaveWhenMissing(
    isMissing && Boolean(loyaltyUserId),
    formatMessage({ id: 'incentiveFeedbackInvalidStore' }, { incentiveType: 'offer' }),
    routes.offers,
  );
  if (isMissing && !loyaltyUserId) return <MembersOnly />;
  if (isUnanswered && !list.loading && !isReloading) {
    return (
      <CardModal alwaysShowHeader>
        <BlankScreen context={{ reason: 'No offer after loading' }} onReload={list.refreshOffers} />
      </CardModal>
    );
  }
  // What the loyalty engine hasn't listed yet isn't refused.
  if (!found || isUnanswered || (list.loading && !found.isListed)) return <IncentiveLoadingPage />;
  return <IncentiveDetails selectedIncentive={found.offer} isListed={found.isListed} />;
}
