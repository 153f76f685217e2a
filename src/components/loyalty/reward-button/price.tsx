import { Currency } from '@/components/currency';
import { Box } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import type { CartEntry } from '@/state/cart/cart-entry';
import { priceForCartEntry } from '@/state/menu/menu-utils';
import { selectors, useAppSelector } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { getItemLoyaltyRewardDiscount } from '@/state/loyalty/discounts';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

interface Props {
  item: CartEntry;
  /** An offer's line keeps its price: the offer has lowered it already. */
  isOffer?: boolean;
  rewardApplied?: boolean;
}

/** What a line of the cart costs after its reward. */
export function Price({ item, isOffer = false, rewardApplied = false }: Props) {
  const formatMessage = useFormatMessage();
  const appliedLoyaltyRewards = useAppSelector(selectors.loyalty.selectAppliedLoyaltyRewards);
  const { arePricesSettled } = useRestaurantMenu();
  const fullPrice = priceForCartEntry(item);
  const discountedPrice =
    fullPrice - getItemLoyaltyRewardDiscount({ cartEntry: item, appliedLoyaltyRewards });
  // After a restart a line waits for the menu, and is no gift until then.
  if (fullPrice === 0 && !arePricesSettled) {
    return <Skeleton width="44px" height="$4" borderRadius="full" ml="$2" />;
  }
  return (
    <Box alignItems="flex-end" ml="$2">
      {rewardApplied && discountedPrice === 0 ? (
        <Text bold accessible color={primitive.zu.$dodBrown} size="sm" lineHeight="sm">
          {formatMessage({ id: 'free' })}
        </Text>
      ) : (
        <Currency isBold amount={rewardApplied && !isOffer ? discountedPrice : fullPrice} />
      )}
    </Box>
  );
}
