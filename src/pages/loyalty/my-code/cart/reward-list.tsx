import { MarketingBasicTile } from '@/components/marketing/basic-tile';
import type { MarketingTileBasicFragment } from '@/generated/sanity-graphql';
import { VStack } from '@/ruv/components/box';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import type { InRestaurantCartEntry } from '@/state/in-restaurant-redemption/cart-entry';
import { hapticNotification, HapticsNotificationType } from '@/utils/haptics';

import { RewardRedemptionItem } from './redemption-item';

const List = VStack.withConfig({
  width: 'full',
  bg: 'white',
  borderRadius: 'xl',
  overflow: 'hidden',
});

/** Says what could be redeemed. */
const EmptyCartTile = ({ tile }: { tile: MarketingTileBasicFragment }) => (
  <MarketingBasicTile
    bg="white"
    p="$4"
    title={tile.marketingBasicTileTitle?.locale ?? ''}
    description={tile.marketingBasicTileDescription?.localeRaw}
    link={tile.link?.locale ?? ''}
    linkLabel={tile.linkLabel?.locale ?? ''}
    _typographyBlock={{ color: 'token.text-default', textAlign: 'center' }}
  />
);

/** The offers and rewards that the code redeems. */
export function InRestaurantRedemptionRewardList({
  loyaltyEmptyCartTileWidget: emptyTile,
}: {
  /** Without it, an empty cart takes no room. */
  loyaltyEmptyCartTileWidget?: MarketingTileBasicFragment | null;
}) {
  const {
    canRedeemLoyaltyIncentives,
    inRestaurantRedemptionCart,
    updateInRestaurantRedemptionEntryQuantity,
    removeInRestaurantRedemptionEntry,
  } = useInRestaurantRedemptionContext();
  if (!canRedeemLoyaltyIncentives) return null;
  if (inRestaurantRedemptionCart.length === 0) {
    return emptyTile ? <EmptyCartTile tile={emptyTile} /> : null;
  }

  const changeQuantity = (entry: InRestaurantCartEntry, quantity: number) => {
    updateInRestaurantRedemptionEntryQuantity(entry, quantity);
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
  };
  return (
    <List>
      {inRestaurantRedemptionCart.map((entry) => (
        <RewardRedemptionItem
          key={entry.referenceId}
          cartEntry={entry}
          handleUpdateEntry={changeQuantity}
          handleRemoveEntry={removeInRestaurantRedemptionEntry}
        />
      ))}
    </List>
  );
}
