import { useEffect } from 'react';

import { VStack } from '@/ruv/components/box';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { splitLinesIntoUnits } from '@/state/cart/operations/lines';
import { wantedLines } from '@/state/cart/wanted-lines';
import { useFoodware } from '@/state/content/use-foodware';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';

import { CartItem } from './cart-item';
import { useWaitingLines } from './use-waiting-lines';
import { WaitingLine } from './waiting-line';

/** What the guest has ordered, one line for each unit. */
export function Lines({ readOnly }: { readOnly: boolean }) {
  const formatMessage = useFormatMessage();
  const { isFoodware } = useFoodware();
  const cart = useAppSelector(({ ordering }) => ordering.cart);
  const appliedRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { waiting, isBeingBuilt } = useWaitingLines();
  useEffect(splitLinesIntoUnits, [cart]);

  return (
    <VStack testID="cart-items" gap="$3">
      {waiting.length > 0 && !isBeingBuilt ? (
        <InlineAlert
          status="warning"
          width="full"
          message={formatMessage({ id: 'cartLinesNotLoaded' })}
        />
      ) : null}
      {wantedLines(cart).map((line) => {
        const { cartId, isDonation } = line;
        const isWaiting = !('_id' in line);
        // These have a place of their own below.
        const isShownBelow =
          isDonation ||
          isFoodware(isWaiting ? { ...line, _id: line.id } : line) ||
          cartId === DISCOUNT_OFFER_CART_ID;
        // What can't be built keeps the order from going on: the guest has to find it.
        if (isShownBelow && (!isWaiting || isBeingBuilt)) return null;
        if (isWaiting) {
          return <WaitingLine key={cartId} line={line} isBeingBuilt={isBeingBuilt} />;
        }
        return (
          <CartItem
            key={cartId}
            item={line}
            readOnly={readOnly}
            rewardApplied={(appliedRewards[cartId]?.timesApplied ?? 0) > 0}
          />
        );
      })}
    </VStack>
  );
}
