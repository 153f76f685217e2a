import { useState } from 'react';

import { parseIncentiveData } from '@/components/loyalty/incentive-data';
import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { Icon } from '@/ruv/components/icon';
import { Skeleton } from '@/ruv/components/skeleton';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage, type MessageId } from '@/state/intl/format-message';
import { CartRequirement } from '@/state/loyalty/evaluation/feedback/cart-requirement';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import { IncentiveEvaluationErrorCodes, type AppliedOffer } from '@/state/loyalty/incentives';
import { useIsPartnerOffer } from '@/state/loyalty/marquell/use-is-partner-offer';
import { getCmsOffersMapByCmsId } from '@/state/loyalty/offers/lookups';

import { useIsCartBusy } from '../../use-is-cart-busy';
import { IncentiveName, ItemOffer, ItemOfferFeedback, OfferFeedbackMessage } from '../pieces';
import { useFeedbackAdditionalInfo } from './use-feedback-additional-info';

/** A line has less room than an offer's own page. */
const SHORT_MESSAGES: Partial<Record<string, MessageId>> = {
  [IncentiveEvaluationErrorCodes.BELOW_MINIMUM_SPEND]: 'cartV2_incentiveFeedbackSubtotal',
  [IncentiveEvaluationErrorCodes.INVALID_PAYMENT_METHOD]: 'cartV2_incentiveFeedbackPaymentMethod',
  [IncentiveEvaluationErrorCodes.UNSATISFIED_CART_REQUIREMENTS]:
    'cartV2_incentiveFeedbackCartRequirement',
};

function OfferStatus({ loyaltyOfferId }: { loyaltyOfferId: string }) {
  const formatMessage = useFormatMessage();
  const formatters = useIncentiveFormatters();
  const cartEntries = useAppSelector(selectors.ordering.selectCartEntries);
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap)[loyaltyOfferId] ?? [];
  const { loading, requiredProducts } = useFeedbackAdditionalInfo({ loyaltyOfferId });
  if (loading) return <OfferStatusContainerSkeleton />;

  const hasFeedback = feedback.length > 0;
  return (
    <ItemOfferFeedback>
      <Icon variant={hasFeedback ? 'errorV2' : 'checkFill'} size="sm" aria-hidden />
      <OfferFeedbackMessage>
        {formatMessage({ id: hasFeedback ? 'offerNotApplied' : 'offerApplied' })}
        {feedback.map((evaluationResult, at) => {
          const { UNSATISFIED_CART_REQUIREMENTS } = IncentiveEvaluationErrorCodes;
          const isRequirement = evaluationResult.code === UNSATISFIED_CART_REQUIREMENTS;
          return [
            ' - ',
            isRequirement && requiredProducts ? (
              <CartRequirement key={at} groups={requiredProducts} />
            ) : (
              getEvaluationResultMessage({
                evaluationResult,
                formatters,
                incentiveType: LoyaltyPromotionType.OFFER,
                cartEntries,
                experimentalMessages: SHORT_MESSAGES,
                isOneLine: true,
              })
            ),
          ];
        })}
      </OfferFeedbackMessage>
    </ItemOfferFeedback>
  );
}

export const OfferStatusContainerSkeleton = () => (
  <Skeleton height="$4" width="75%" borderRadius="md" />
);

/** Says on top of a line which offer is on it, and whether it holds. */
export function CartItemOffer({ offer }: { offer: AppliedOffer }) {
  const isBusy = useIsCartBusy();
  const cmsOffers = useAppSelector(selectors.loyalty.selectCmsOffers);
  const hasFeedback = useAppSelector(
    ({ loyalty }) => (loyalty.offers.offersFeedbackMap[offer.id]?.length ?? 0) > 0,
  );
  const isPartnerOffer = useIsPartnerOffer({ id: offer.cmsId });
  // Later prices change nothing that the guest reads here.
  const [isFirstLoad, setIsFirstLoad] = useState(isBusy);
  if (isFirstLoad && !isBusy) setIsFirstLoad(false);

  const content = getCmsOffersMapByCmsId(cmsOffers)[offer.cmsId];
  if (!content) return null;
  return (
    <ItemOffer isLoading={isFirstLoad} hasFeedback={hasFeedback}>
      {isPartnerOffer ? <MarquellBadge /> : null}
      <IncentiveName>{parseIncentiveData(content).name}</IncentiveName>
      {isFirstLoad ? <OfferStatusContainerSkeleton /> : <OfferStatus loyaltyOfferId={offer.id} />}
    </ItemOffer>
  );
}
