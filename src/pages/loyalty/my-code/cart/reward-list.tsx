import { MarketingBasicTile } from '@/components/marketing/basic-tile';
import { OnboardingStep } from '@/components/loyalty/redemption-walkthrough';
import { useOnboardingContext } from '@/components/loyalty/redemption-walkthrough/context';
import type { MarketingTileBasicFragment } from '@/generated/sanity-graphql';
import { VStack } from '@/ruv/components/box';
import { useCountedMove } from '@/ruv/components/open-layers';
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

/** Says what could be redeemed. A guest who is led through the screen goes there at the end. */
function EmptyCartTile({ tile }: { tile: MarketingTileBasicFragment }) {
  const { isOnboardingAvailable, launchOnboarding } = useOnboardingContext();
  const link = tile.link?.locale ?? '';
  return (
    <MarketingBasicTile
      bg="white"
      p="$4"
      title={tile.marketingBasicTileTitle?.locale ?? ''}
      description={tile.marketingBasicTileDescription?.localeRaw}
      link={isOnboardingAvailable ? '' : link}
      linkLabel={tile.linkLabel?.locale ?? ''}
      onPress={isOnboardingAvailable ? () => launchOnboarding({ redirectLink: link }) : undefined}
      _typographyBlock={{ color: 'token.text-default', textAlign: 'center' }}
    />
  );
}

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
  // The next one moves to where one was removed.
  useCountedMove(inRestaurantRedemptionCart.length);
  if (!canRedeemLoyaltyIncentives) return null;
  if (inRestaurantRedemptionCart.length === 0) {
    if (!emptyTile) return null;
    return (
      <OnboardingStep targetId="empty_cart_widget" stepIndex="1">
        <EmptyCartTile tile={emptyTile} />
      </OnboardingStep>
    );
  }

  const changeQuantity = (entry: InRestaurantCartEntry, quantity: number) => {
    updateInRestaurantRedemptionEntryQuantity(entry, quantity);
    hapticNotification({ type: HapticsNotificationType.SUCCESS });
  };
  return (
    <OnboardingStep targetId="redemption_cart_list" stepIndex="1">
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
    </OnboardingStep>
  );
}
