import { useEffect, useState } from 'react';

import { toaster } from '@/state/ui/toaster';
import { useSetResetCartTimeout } from '@/state/cart/use-set-reset-cart-timeout';
import { actions, useAppDispatch } from '@/state/global-state';
import { useFormatMessage } from '@/state/intl/format-message';
import { RewardRedemptionMethod } from '@/state/loyalty/incentives';
import { useIsLoyaltyEnabled } from '@/state/loyalty/use-is-loyalty-enabled';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys } from '@/utils/local-storage';

import {
  ICartEntryType,
  isRewardEntry,
  type InRestaurantCartEntry,
  type InRestaurantEntrySource,
} from './cart-entry';
import { generateOrderLineItems, getAppliedOffersFromInRestaurantCart } from './line-items';
import { ShortCodeState } from './short-code-state';
import { useAvailability, useResetWhenUnavailable } from './use-availability';
import { useOwner } from './use-guest-loyalty-id';
import { useInRestaurantCart } from './use-in-restaurant-cart';
import { useOverrideGuard } from './use-override-guard';
import { useShortCode } from './use-short-code';
import { useStaticIdentifier } from './use-static-identifier';

const { OFFER, LEGACY_OFFER, REWARD } = ICartEntryType;

type Cart = ReturnType<typeof useInRestaurantCart>;
type Code = ReturnType<typeof useShortCode>;

/** Each change of the cart costs a new code: the old one would still redeem what was there before. */
function useCodeForCart(
  { inRestaurantCart, removeTypesFromCart }: Cart,
  code: Code,
  loyaltyId: string | undefined,
) {
  const formatMessage = useFormatMessage();
  const { store } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { isStaticIdentifierEnabled } = useStaticIdentifier();
  const { getNewShortCode, resetShortCode, shortCodeState, issuedCode } = code;

  const generateShortCode = useStableCallback(() => {
    if (!loyaltyId) return;
    void getNewShortCode({
      appliedOffers: getAppliedOffersFromInRestaurantCart(inRestaurantCart),
      inRestaurantOrder: generateOrderLineItems(inRestaurantCart),
      loyaltyId,
      restaurantId: store.number,
      serviceMode,
    });
  });

  useEffectOnUpdates(() => {
    // The loyalty id is enough, unless a code is out that still redeems what was removed.
    if (isStaticIdentifierEnabled && inRestaurantCart.length === 0 && !issuedCode) return;
    resetShortCode();
    generateShortCode();
  }, [inRestaurantCart]);

  useEffect(() => {
    if (shortCodeState !== ShortCodeState.OfferValidationError) return;
    toaster.neutral(formatMessage({ id: 'invalidOffersRemoved' }));
    removeTypesFromCart(OFFER, LEGACY_OFFER);
  }, [shortCodeState, removeTypesFromCart, formatMessage]);

  return generateShortCode;
}

/** What screens do to the cart. */
function useCartCommands(cart: Cart, guard: (change: () => void) => void) {
  const formatMessage = useFormatMessage();
  return {
    addInRestaurantRedemptionEntry: useStableCallback((source: InRestaurantEntrySource) =>
      guard(() => {
        const entry = cart.addInRestaurantCartEntry(source);
        if (!entry) return;
        const type = formatMessage({ id: isRewardEntry(entry) ? 'reward' : 'offer' });
        toaster.positive(formatMessage({ id: 'attachedToMyCodeSuccess' }, { type }));
      }),
    ),
    removeInRestaurantRedemptionEntry: useStableCallback((entry: InRestaurantCartEntry) =>
      guard(() => cart.removeInRestaurantCartEntry(entry)),
    ),
    updateInRestaurantRedemptionEntryQuantity: useStableCallback(
      (entry: InRestaurantCartEntry, quantity: number) =>
        guard(() => cart.updateInRestaurantCartEntryQuantity(entry, quantity)),
    ),
    clearInRestaurantRedemptionAllRewards: useStableCallback(() =>
      cart.removeTypesFromCart(REWARD),
    ),
  };
}

/** The work behind My Code. */
export function useInRestaurantRedemption() {
  const dispatch = useAppDispatch();
  const formatMessage = useFormatMessage();
  const isLoyaltyEnabled = useIsLoyaltyEnabled();
  const { loyaltyUserId } = useLoyaltyUserId();
  const loyaltyId = isLoyaltyEnabled ? loyaltyUserId : undefined;
  const availability = useAvailability();
  const { enableOfferRedemption, enableRewardRedemption } = availability;
  const cart = useInRestaurantCart();
  const { inRestaurantCart, resetInRestaurantCart, removeTypesFromCart } = cart;
  const code = useShortCode((quantities) => {
    // The next code takes the place of the news on My Code.
    toaster.positive(formatMessage({ id: 'shortCodeUsed' }));
    cart.removeTakenFromCart(quantities);
    dispatch(actions.loyalty.setShouldRefetchRewards(true));
    dispatch(actions.loyalty.setShouldRefetchOffers(true));
  });
  const generateShortCode = useCodeForCart(cart, code, loyaltyId);
  const { guard, ...override } = useOverrideGuard();
  /** Undefined until My Code has read it for this guest. */
  const [isQuickPayEnabled, setIsQuickPayEnabled] = useState<boolean>();
  const [scanSucceeded, setScanSuccess] = useState(false);

  const resetInRestaurantRedemption = useStableCallback(() => {
    // Any other code may still be taken: the next one makes sure that it wasn't.
    if (code.shortCodeState === ShortCodeState.Claimed) code.forgetIssuedCode();
    code.resetShortCode();
    resetInRestaurantCart();
    dispatch(
      actions.loyalty.resetLoyaltyRewardsState({
        shouldResetAvailableRewardsMap: false,
        redemptionMethod: RewardRedemptionMethod.IN_RESTAURANT,
      }),
    );
  });

  useOwner(loyaltyId, () => {
    resetInRestaurantRedemption();
    code.forgetIssuedCode();
    setIsQuickPayEnabled(undefined);
  });
  useResetWhenUnavailable(availability, resetInRestaurantRedemption);
  useSetResetCartTimeout({
    storageKey: StorageKeys.IN_RESTAURANT_CART_LAST_UPDATE,
    cart: inRestaurantCart,
    resetCartCallback: resetInRestaurantRedemption,
  });
  useEffect(() => {
    if (!enableOfferRedemption) removeTypesFromCart(OFFER, LEGACY_OFFER);
    if (!enableRewardRedemption) removeTypesFromCart(REWARD);
  }, [enableOfferRedemption, enableRewardRedemption, removeTypesFromCart]);

  return useMemoAll({
    ...availability,
    ...useStaticIdentifier(),
    ...useCartCommands(cart, guard),
    ...override,
    canRedeemLoyaltyIncentives: enableOfferRedemption || enableRewardRedemption,
    inRestaurantRedemptionCart: inRestaurantCart,
    isInRestaurantRedemptionCartEmpty: inRestaurantCart.length === 0,
    inRestaurantRedemptionLastModificationDate: cart.lastModificationDate,
    existEntryTypeInRestaurantRedemptionCart: useStableCallback((wanted: ICartEntryType) =>
      inRestaurantCart.some(({ type }) => type === wanted),
    ),
    resetInRestaurantRedemption,
    shortCode: code.shortCode,
    issuedCode: code.issuedCode,
    shortCodeLoading: code.shortCodeLoading,
    shortCodeState: code.shortCodeState,
    setShortCodeClaimed: code.setShortCodeClaimed,
    setShortCodeExpired: code.setShortCodeExpired,
    generateShortCode,
    isQuickPayEnabled,
    setIsQuickPayEnabled,
    scanSucceeded,
    setScanSuccess,
  });
}

export type InRestaurantRedemptionValue = ReturnType<typeof useInRestaurantRedemption>;
