import { useEffect, useEffectEvent } from 'react';

import { useFeatureDonationQuery, type FeatureDonationQuery } from '@/generated/sanity-graphql';
import { createCartEntry } from '@/state/cart/build-entry';
import { useCartOperations } from '@/state/cart/operations/use-cart-operations';
import { useAppSelector } from '@/state/global-state';
import { useMenuContext } from '@/state/menu/menu-context';
import { useRestaurantMenu } from '@/state/menu/restaurant-menu';

type FeatureDonation = NonNullable<FeatureDonationQuery['FeatureDonation']>;
type ListedItem = NonNullable<NonNullable<FeatureDonation['donationItemList']>[number]>;
/** One amount that can be given; the restaurant sells it as an item. */
export type DonationItem = Extract<ListedItem, { _id: string }>;

/** What the editors let guests give. */
export function useFeatureDonation() {
  const { data, loading } = useFeatureDonationQuery({
    variables: { featureDonationId: 'feature-donation-singleton' },
  });
  return { loading, featureDonation: data?.FeatureDonation };
}

/** Those amounts that the chosen restaurant takes; nothing while nobody knows. */
export function useOfferedDonations(
  featureDonation: FeatureDonation | null | undefined,
): readonly DonationItem[] | undefined {
  const { isSold } = useRestaurantMenu();
  // The editors have withdrawn them all: one that is in the cart could no longer be taken off.
  if (featureDonation === null) return [];
  const items = (featureDonation?.donationItemList ?? []).flatMap((item) =>
    item && '_id' in item ? item : [],
  );
  const isKnown = featureDonation && items.every(({ _id }) => isSold(_id) !== undefined);
  return isKnown ? items.filter(({ _id }) => isSold(_id)) : undefined;
}

/** The donation in the cart, of which there is one at most, and the ways to change it. */
export function useDonation(donationItems: readonly DonationItem[] | undefined) {
  const { pricingFunction } = useMenuContext();
  const { addItemToCart, removeFromCart } = useCartOperations();
  const inCart = useAppSelector(({ ordering }) =>
    ordering.cart.cartEntries.find(({ isDonation }) => isDonation),
  );
  // The gateway may still be at work on it.
  const waiting = useAppSelector(({ ordering }) =>
    ordering.cart.minimalCartEntries.find(({ isDonation }) => isDonation),
  );
  const selectedId = inCart?._id ?? waiting?.id;
  const cartId = inCart?.cartId ?? waiting?.cartId;

  const remove = () => {
    if (cartId) removeFromCart({ cartId });
  };
  const isRefused =
    selectedId !== undefined &&
    donationItems !== undefined &&
    !donationItems.some(({ _id }) => _id === selectedId);
  const removeRefused = useEffectEvent(remove);
  useEffect(() => {
    // Another restaurant may not take it.
    if (isRefused) removeRefused();
  }, [isRefused]);

  /** Gives that much in place of what was given before; the same again takes it back. */
  const toggle = (id: string) => {
    remove();
    const item = donationItems?.find(({ _id }) => _id === id);
    if (!item || id === selectedId) return;
    addItemToCart({
      ...createCartEntry({ item, price: pricingFunction({ item }) }),
      isDonation: true,
    });
  };
  return { selectedId, toggle };
}
