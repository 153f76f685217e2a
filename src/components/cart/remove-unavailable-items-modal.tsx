import { usePathname, useRouter } from 'expo-router';

import { LoyaltyPointsIcon } from '@/components/loyalty-points-icon';
import { Modal } from '@/components/modal';
import type { ImageReference } from '@/remote/build-image-url';
import { ActionButton } from '@/ruv/components/action-button';
import { Badge } from '@/ruv/components/badge';
import { Box, HStack, VStack } from '@/ruv/components/box';
import { Header, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import type { CartEntry } from '@/state/cart/cart-entry';
import { readCartEntries } from '@/state/cart/operations/lines';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { selectors, store, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { FixableEvaluationErrors, type AppliedOffer } from '@/state/loyalty/incentives';
import type { LoyaltyOffer } from '@/state/loyalty/offers/types';
import { useOrderContext } from '@/state/order';
import { isOfferType } from '@/state/order/unavailable-entries';
import { useRemoveAppliedOffer } from '@/state/order/use-remove-applied-offer';
import { blockContentToPlainText } from '@/utils/intl/content-locale';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';
import { routes } from '@/utils/routing/routes';

import { LinePicture } from './line-picture';

interface RowProps {
  /** Of the product, which the menu may have a picture of. */
  id: string;
  name: string;
  image?: ImageReference | null;
  isOffer: boolean;
  /** Of the reward that pays for it. */
  points?: number;
}

function Row({ id, name, image, isOffer, points }: RowProps) {
  const formatMessage = useFormatMessage();
  return (
    <HStack
      alignItems="center"
      gap="$3"
      p="$3"
      borderRadius="xl"
      bg="token.background-default"
      accessible
    >
      <LinePicture id={id} image={image} name={name} />
      <VStack flex={1} gap="$1" alignItems="flex-start">
        {isOffer ? <Badge variant="default-subtle">{formatMessage({ id: 'offer' })}</Badge> : null}
        {points === undefined ? null : (
          <HStack
            alignItems="center"
            gap="$1"
            px="$2"
            borderRadius="full"
            bg={primitive.zu.$meltyYellowOpacity20}
          >
            <LoyaltyPointsIcon width={16} height={16} />
            <Text bold>{String(points)}</Text>
          </HStack>
        )}
        <Header variant="headerThree" mb="$0">
          {name}
        </Header>
      </VStack>
    </HStack>
  );
}

/**
 * Offers that can't be had any more leave the cart with what they brought. One that only asks for more
 * food, or for another way of paying, is none of them.
 */
function removeLostOffers(removeAppliedOffer: (offer: AppliedOffer) => void): void {
  const state = store.getState();
  const feedback = selectors.loyalty.selectOfferFeedbackMap(state);
  for (const offer of selectors.loyalty.selectAppliedOffers(state)) {
    const isLost = feedback[offer.id]?.some(({ code }) => !FixableEvaluationErrors.has(code));
    if (isLost) removeAppliedOffer(offer);
  }
}

interface Props {
  unavailableCartEntries?: readonly CartEntry[];
  /** Of My Code, which has a cart of its own. */
  unavailableOffersInRestaurantRedemption?: readonly LoyaltyOffer[];
  onConfirmCb?: () => void;
  /** The cart itself asks, in place of what it shows. */
  isInline?: boolean;
}

/** The restaurant can't make these: the guest sees which, and they leave the cart. */
export function RemoveUnavailableItemsModal({
  unavailableCartEntries,
  unavailableOffersInRestaurantRedemption,
  onConfirmCb,
  isInline = false,
}: Props) {
  const formatMessage = useFormatMessage();
  const router = useRouter();
  const pathname = usePathname();
  const { setUnavailableCartEntries } = useOrderContext();
  const { removeAllFromCart } = useCartOperations();
  const removeAppliedOffer = useRemoveAppliedOffer();
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const incentiveIds = useAppSelector(selectors.loyalty.selectIncentivesIds);
  const needsCart = pathname === routes.cart || pathname === routes.cartCheckout;
  const text = formatMessage({ id: 'weHadToRemoveUnavailableItems' });
  useLogUserErrorMessage({
    message: text,
    logWhenTrue: unavailableOffersInRestaurantRedemption !== undefined,
    severity: LogUserErrorSeverity.Recoverable,
    context: { moreInfo: 'loyalty-item-not-available', items: [] },
  });

  const confirm = () => {
    const isWholeCart = unavailableCartEntries?.length === readCartEntries().length;
    if (unavailableCartEntries) {
      removeAllFromCart(unavailableCartEntries);
      setUnavailableCartEntries([]);
      removeLostOffers(removeAppliedOffer);
    }
    if (isWholeCart && needsCart) router.navigate(routes.menu);
    onConfirmCb?.();
  };

  return (
    <Modal
      amplitudeEventData={{
        modalAppearanceEventMessage: 'Items in order unavailable at selected store',
        modalMessage: text,
      }}
      isErrorModal
      isInline={isInline}
      allowsDismiss={false}
      backgroundColor="white"
      header={formatMessage({ id: 'someItemsNotAvailable' })}
      footer={
        <Box flex={1} p="$4" borderTopWidth={1} borderColor="token.border-color-default">
          <ActionButton fullWidth onPress={confirm}>
            {formatMessage({ id: 'ok' })}
          </ActionButton>
        </Box>
      }
    >
      <VStack p="$4" gap="$3">
        <Text textAlign="center">{text}</Text>
        {unavailableOffersInRestaurantRedemption?.map((offer) => (
          <Row
            key={offer._id}
            id={offer._id}
            isOffer
            name={blockContentToPlainText(offer.name?.localeRaw)}
            image={offer.localizedImage?.locale?.app}
          />
        ))}
        {unavailableCartEntries?.map(({ cartId, _id, type, name, image }) => (
          <Row
            key={cartId || _id}
            id={_id}
            isOffer={isOfferType(type) || incentiveIds.has(_id)}
            name={name}
            image={image}
            points={
              appliedRewards[cartId]?.timesApplied ? appliedRewards[cartId].pointCost : undefined
            }
          />
        ))}
      </VStack>
    </Modal>
  );
}
