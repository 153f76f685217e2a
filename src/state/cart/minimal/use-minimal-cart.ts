import { randomUUID } from '@/platform/random';
import { actions, selectors, store, useAppSelector } from '@/state/global-state';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { computeTotalWithOfferDiscount } from '@/state/loyalty/discounts';
import { DISCOUNT_OFFER_CART_ID } from '@/state/loyalty/incentives';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { blockContentToPlainText, emptySanityImage } from '@/utils/intl/content-locale';

import { MinimalCartEntryType, type CartEntry, type MinimalCartEntry } from '../cart-entry';
import { updateHydratedCartEntries } from '../hydration/merge';
import { holdReward } from '../hydration/rewards';
import {
  useHydrateWaitingLines,
  type HydrationOptions,
} from '../hydration/use-hydrate-waiting-lines';
import { calculateCartSubTotal } from './prices';

type DiscountOffer = NonNullable<
  ReturnType<typeof selectors.loyalty.selectDiscountAppliedCmsOffer>
>;

interface Options extends Pick<HydrationOptions, 'storeId' | 'onRefused'> {
  /** The restaurant has the older menu, where an offer's line goes by what the offer brings. */
  isOlderMenu?: boolean;
}

const readEntries = () => selectors.ordering.selectMinimalCartEntries(store.getState());
const isDiscount = ({ type }: { type?: MinimalCartEntryType }) =>
  type === MinimalCartEntryType.discount;

/** The line that shows what the offer takes off the whole order. */
function addDiscountOfferToMinimalCart(offer: DiscountOffer): void {
  const subtotal = calculateCartSubTotal(readEntries().filter((entry) => !isDiscount(entry)));
  const total = computeTotalWithOfferDiscount(subtotal, offer.incentives?.[0]);
  store.dispatch(
    actions.ordering.addMinimalCartEntry({
      cartId: DISCOUNT_OFFER_CART_ID,
      id: offer._id,
      name: blockContentToPlainText(offer.name?.localeRaw),
      image: emptySanityImage(),
      type: MinimalCartEntryType.discount,
      quantity: 1,
      children: [],
      url: '',
      price: { amount: total - subtotal, currency: 'USD' },
    }),
  );
}

/** A percentage is of what is in the cart now. */
function refreshPercentageDiscount(): void {
  const offer = selectors.loyalty.selectDiscountAppliedCmsOffer(store.getState());
  const [incentive] = offer?.incentives ?? [];
  const isPercentage =
    incentive && 'discountType' in incentive && incentive.discountType === 'percentage';
  if (offer && isPercentage && readEntries().some(isDiscount)) addDiscountOfferToMinimalCart(offer);
}

function emptyMinimalCart(): void {
  const cartIds = readEntries().map(({ cartId }) => cartId);
  store.dispatch(actions.ordering.resetMinimalCart());
  store.dispatch(actions.loyalty.setSelectedOffer(null));
  store.dispatch(actions.loyalty.resetAppliedOffers());
  store.dispatch(actions.loyalty.resetAppliedDiscountOffers());
  store.dispatch(actions.loyalty.removeAppliedRewards({ cartIds }));
}

const getAppliedReward = (): MinimalCartEntry | undefined =>
  readEntries().find(({ rewardId, cartId }) => rewardId && cartId);

/** The lines that wait to be built: how the unified menu's product page puts something in the cart. */
export function useMinimalCart() {
  const cartEntries = useAppSelector(selectors.ordering.selectMinimalCartEntries);
  const isUnstacking = useFlag(LaunchDarklyFlag.ENABLE_REWARD_UNSTACKING);
  const isShownAsCart = useFlag(LaunchDarklyFlag.ENABLE_MINIMAL_CART_UI);
  const isHydratedOnStoreChange = useFlag(LaunchDarklyFlag.ENABLE_CART_HYDRATION_ON_STORE_CHANGE);
  const hydrateWaitingLines = useHydrateWaitingLines();

  const addItemToMinimalCart = useStableCallback((entry: MinimalCartEntry): void => {
    const { rewardId, rewardBenefitId: _benefit, ...plain } = entry;
    const add = (line: MinimalCartEntry) => {
      store.dispatch(actions.ordering.addMinimalCartEntry(line));
      holdReward(line, isUnstacking);
    };
    if (!isUnstacking || !rewardId || entry.quantity <= 1) {
      add(entry);
      return refreshPercentageDiscount();
    }
    // The reward pays for one unit; the others are a line of their own.
    const cartId = randomUUID();
    add({ ...entry, quantity: 1 });
    add({
      ...plain,
      cartId,
      lineId: cartId,
      type: MinimalCartEntryType.item,
      quantity: entry.quantity - 1,
    });
  });

  const removeItemFromMinimalCart = useStableCallback(
    (entry: Pick<MinimalCartEntry, 'cartId'> & { type?: MinimalCartEntryType }): void => {
      store.dispatch(actions.ordering.removeMinimalCartEntry(entry));
      if (isShownAsCart && !isDiscount(entry)) refreshPercentageDiscount();
    },
  );

  const nameByBenefits = (built: CartEntry[]): CartEntry[] =>
    updateHydratedCartEntries(built, selectors.loyalty.selectCmsOffers(store.getState()));

  /**
   * Puts the given lines, or all that wait, into the cart as the gateway builds them. Gives false if
   * one of them goes on waiting: it is asked for again when the cart is next opened.
   */
  const hydrateMinimalCart = useStableCallback(
    async (
      entries?: readonly MinimalCartEntry[],
      { storeId, isOlderMenu, onRefused }: Options = {},
    ): Promise<boolean> => {
      entries?.forEach((entry) => store.dispatch(actions.ordering.addMinimalCartEntry(entry)));
      const isToAdapt = isHydratedOnStoreChange && isOlderMenu && storeId;
      const outcome = await hydrateWaitingLines({
        cartIds: entries?.map(({ cartId }) => cartId),
        storeId,
        adapt: isToAdapt ? nameByBenefits : undefined,
        onRefused,
      });
      return outcome === 'built';
    },
  );

  return {
    cartEntries,
    addItemToMinimalCart,
    addDiscountOfferToMinimalCart,
    removeItemFromMinimalCart,
    emptyMinimalCart,
    hydrateMinimalCart,
    getAppliedReward,
  };
}
