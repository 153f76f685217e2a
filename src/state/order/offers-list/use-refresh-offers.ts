import { useEffect, useRef, useState } from 'react';

import { useCart } from '@/state/cart/use-cart';
import { actions, selectors, store, useAppDispatch } from '@/state/global-state';
import { useLoyaltyContext } from '@/state/loyalty';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { useMenuDayPartsContext } from '@/state/menu/day-parts-context';
import { useServiceModeContext } from '@/state/service-mode';
import { useStoreContext } from '@/state/store';
import { useEffectOnUpdates } from '@/utils/hooks/use-effect-on-updates';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** With another part of the day come other offers. */
function useRefetchWithDayPart(): void {
  const dispatch = useAppDispatch();
  const { activeDayParts } = useMenuDayPartsContext();
  const keys = activeDayParts.map(({ key }) => key).join();
  const lastKeys = useRef('');
  useEffect(() => {
    if (!keys || keys === lastKeys.current) return;
    if (lastKeys.current) dispatch(actions.loyalty.setShouldRefetchOffers(true));
    lastKeys.current = keys;
  }, [keys, dispatch]);
}

/** What was loaded during the pause after a redemption says of every offer that it can't be had. */
function useRefetchAfterPause(): void {
  const dispatch = useAppDispatch();
  const { isActive } = useLoyaltyContext().offersCooldown;
  useEffectOnUpdates(() => {
    if (!isActive) dispatch(actions.loyalty.setShouldRefetchOffers(true));
  }, [isActive]);
}

/** Loads the offers for the guest at the chosen restaurant. Every load ends, however it went. */
export function useRefreshOffers() {
  const { loyaltyUserId, loading: isSessionLoading } = useLoyaltyUserId();
  const { store: restaurant } = useStoreContext();
  const { serviceMode } = useServiceModeContext();
  const { calculateCartTotal } = useCart();
  const {
    loyaltyStandardOffersEnabled,
    refetchCmsOffers,
    queryLoyaltyOffers,
    queryLoyaltyUserStandardOffers,
  } = useLoyaltyContext();
  const askedFor = isSessionLoading
    ? ''
    : [loyaltyUserId ?? 'everybody', restaurant.number, serviceMode].join();
  const lastAskedFor = useRef('');
  const lastSubtotal = useRef(0);
  const latest = useRef<Promise<PromiseSettledResult<void>[]>>(undefined);
  const hasFailed = useRef(false);
  const [answer, setAnswer] = useState({ askedFor: '', hasFailed: false });
  useRefetchWithDayPart();
  useRefetchAfterPause();

  const queryEngine = async () => {
    if (!loyaltyStandardOffersEnabled) return;
    const subtotalAmount = lastSubtotal.current;
    await (loyaltyUserId
      ? queryLoyaltyUserStandardOffers({ loyaltyId: loyaltyUserId, subtotalAmount })
      : queryLoyaltyOffers({ subtotalAmount }));
  };

  const refreshOffers = useStableCallback(async (): Promise<void> => {
    lastAskedFor.current = askedFor;
    lastSubtotal.current = calculateCartTotal();
    // Before the requests: one that fails must not start the next.
    store.dispatch(actions.loyalty.setShouldRefetchOffers(false));
    hasFailed.current = false;
    latest.current = Promise.allSettled([refetchCmsOffers(), queryEngine()]);
    // The answer to an overtaken request is dropped: all callers wait for the newest one.
    let awaited: Promise<unknown> | undefined;
    while (awaited !== latest.current) {
      awaited = latest.current;
      const answers = await latest.current;
      // Then the next opening asks again.
      hasFailed.current = answers.some(({ status }) => status === 'rejected');
    }
    setAnswer({ askedFor: lastAskedFor.current, hasFailed: hasFailed.current });
  });

  const refreshOutdatedOffers = useStableCallback((): void => {
    const isOutdated = selectors.loyalty.selectShouldRefetchOffers(store.getState());
    const isAsked =
      lastAskedFor.current === askedFor &&
      lastSubtotal.current === calculateCartTotal() &&
      !hasFailed.current &&
      !isOutdated;
    if (askedFor && !isAsked) void refreshOffers();
  });

  return {
    askedFor,
    hasAnswered: answer.askedFor === askedFor && askedFor !== '',
    hasFailed: answer.hasFailed,
    refreshOffers,
    refreshOutdatedOffers,
  };
}
