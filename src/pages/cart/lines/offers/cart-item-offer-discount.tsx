import { MarquellBadge } from '@/components/loyalty/partner-badge';
import { LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useCart } from '@/state/cart/use-cart';
import { actions, selectors, useAppDispatch, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyIncentivesAvailabilityUtils } from '@/state/loyalty/availability/use-incentives-availability';
import { getEvaluationResultMessage } from '@/state/loyalty/evaluation/feedback/message';
import { useIncentiveFormatters } from '@/state/loyalty/formatters';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useIsPartnerOffer } from '@/state/loyalty/marquell/use-is-partner-offer';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { isFree } from '@/state/order/placement/machine';
import { usePlacementState } from '@/state/order/placement/placement';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

const Row = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  gap: '$2',
  px: '$3',
  py: '$1',
  minHeight: '64px',
  borderRadius: 'xl',
});

/** Why the offer takes nothing off, if so. */
function useRequirement(offer: LoyaltyOffer): string | undefined {
  const formatMessage = useFormatMessage();
  const formatters = useIncentiveFormatters();
  const { cartEntries, calculateCartTotalWithDiscount } = useCart();
  const { checkLoyaltyOfferAvailability } = useLoyaltyIncentivesAvailabilityUtils();
  const feedback = useAppSelector(selectors.loyalty.selectOfferFeedbackMap);
  const [evaluationResult] = feedback[offer.loyaltyEngineId ?? ''] ?? [];
  if (!checkLoyaltyOfferAvailability(offer)) {
    return formatMessage({ id: 'offerNotAvailableInRestaurantPos' });
  }
  if (calculateCartTotalWithDiscount().isCartTotalNegative) {
    return formatMessage({ id: 'cartOfferRequirementsNotMetError' });
  }
  const incentiveType = LoyaltyPromotionType.OFFER;
  return (
    evaluationResult &&
    getEvaluationResultMessage({
      evaluationResult,
      formatters,
      incentiveType,
      cartEntries,
      isOneLine: true,
    })
  );
}

interface Props {
  selectedLoyaltyOffer: LoyaltyOffer;
}

const PartnerBadge = ({ offer }: { offer: LoyaltyOffer }) =>
  useIsPartnerOffer({ id: offer._id }) ? <MarquellBadge /> : null;

/** The offer on the whole order, which has no line of its own. */
export function CartItemOfferDiscount({ selectedLoyaltyOffer: offer }: Props) {
  const formatMessage = useFormatMessage();
  const dispatch = useAppDispatch();
  const removeAppliedOffer = useRemoveAppliedOffer();
  // An order on its way takes the offer along.
  const isTaken = !isFree(usePlacementState());
  const requirement = useRequirement(offer);
  const status = formatMessage({ id: requirement ? 'offerNotApplied' : 'offerApplied' });
  const name = blockContentToPlainText(offer.name?.localeRaw);
  useLogUserErrorMessage({
    message: status,
    logWhenTrue: requirement !== undefined,
    severity: LogUserErrorSeverity.Recoverable,
    context: { selectedOfferName: name, textOfferRequirementsNotMet: requirement ?? null },
  });

  const remove = () => {
    dispatch(actions.loyalty.setSelectedOffer(null));
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
    dispatch(actions.loyalty.resetOfferFeedbackMap());
    removeAppliedOffer({ id: offer.loyaltyEngineId ?? '', cartId: DISCOUNT_OFFER_CART_ID });
  };

  const { $errorLight, $successLight } = primitive.zu;
  return (
    <Row bg={requirement ? $errorLight : $successLight}>
      <Icon variant={requirement ? 'errorV2' : 'checkFill'} size="md" aria-hidden />
      <VStack flex={1}>
        <PartnerBadge offer={offer} />
        <Text variant="copyTwo" bold>
          {name}
        </Text>
        <Text variant="copyTwo" accessible>
          {requirement ? `${status} - ${requirement}` : status}
        </Text>
      </VStack>
      <ActionButton
        variant={ActionButtonVariants.TEXT_ONLY}
        px="$1"
        aria-label={`${formatMessage({ id: 'remove' })} ${name}`}
        disabled={isTaken}
        onPress={remove}
      >
        {formatMessage({ id: 'remove' })}
      </ActionButton>
    </Row>
  );
}

const shade = {
  startColor: primitive.$blackOpacity10,
  endColor: primitive.$whiteOpacity30,
};

export const CartItemOfferDiscountSkeleton = ({ selectedLoyaltyOffer }: Props) => (
  <Row bg={primitive.$blackOpacity4}>
    <Skeleton {...shade} width="$6" height="$6" borderRadius="full" />
    <VStack flex={1}>
      <PartnerBadge offer={selectedLoyaltyOffer} />
      <Skeleton.Text {...shade} lines={2} />
    </VStack>
    <Skeleton {...shade} width="$16" height="$6" borderRadius="full" />
  </Row>
);
