import { useEffect, useRef, useState } from 'react';

import { useCreateOrderSelectionByMultipleTypeMutation } from '@/generated/graphql-gateway';
import { LoyaltyOstType, LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { LoyaltyInRestaurantOrderLineItem } from '@/generated/graphql-gateway/types';
import { useLoyaltyIncentivesEvaluation } from '@/state/loyalty/evaluation/use-loyalty-incentives-evaluation';
import { useNetworkContext } from '@/state/network';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';

import { ICartEntryType } from './cart-entry';
import type { OfferToCheck } from './line-items';
import { differenceMsFromNow, isExpired, ShortCodeState } from './short-code-state';
import { useWasRedeemed, type IssuedCode } from './use-was-redeemed';

/** Changes that follow each other this quickly get one code. */
const SETTLING_MS = 250;
/** A longer timer would run out at once. */
const LONGEST_TIMER_MS = 2 ** 31 - 1;

interface HeldCode {
  shortCode?: string;
  expiry?: string;
}

export interface ShortCodeRequest {
  inRestaurantOrder: LoyaltyInRestaurantOrderLineItem[];
  appliedOffers: OfferToCheck[];
  loyaltyId: string;
  restaurantId: string | null | undefined;
  serviceMode: ServiceMode | null;
}

const hasReward = ({ inRestaurantOrder }: ShortCodeRequest): boolean =>
  inRestaurantOrder.some(({ incentive }) => incentive.type === ICartEntryType.REWARD);

const NO_CODE: HeldCode = {};
const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

function getFirstState({ shortCode, expiry }: HeldCode): ShortCodeState {
  if (!shortCode) return ShortCodeState.None;
  return expiry && isExpired(expiry) ? ShortCodeState.Expired : ShortCodeState.Pending;
}

/** What has to be asked before there may be a new code. */
function useChecks() {
  const wasRedeemed = useWasRedeemed();
  const { evaluateLoyaltyIncentives } = useLoyaltyIncentivesEvaluation();

  const hasInvalidOffer = async (request: ShortCodeRequest): Promise<boolean> => {
    const { appliedOffers, loyaltyId, restaurantId, serviceMode } = request;
    const feedback = await evaluateLoyaltyIncentives({
      appliedIncentives: appliedOffers,
      incentiveType: LoyaltyPromotionType.OFFER,
      loyaltyId,
      storeId: restaurantId,
      serviceMode: serviceMode ?? undefined,
    });
    return appliedOffers.some(({ id }) => feedback?.[id]);
  };
  return { wasRedeemed, hasInvalidOffer };
}

/** The code that the guest shows at the counter: the newest request decides, across restarts. */
export function useShortCode() {
  const [held, setHeld, clearHeld] = useLocalStorageState({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION_SHORT_CODE,
    defaultReturnValue: NO_CODE,
  });
  const [issued, setIssued, clearIssued] = useLocalStorageState<IssuedCode | null>({
    key: StorageKeys.IN_RESTAURANT_REDEMPTION_ISSUED,
    defaultReturnValue: null,
  });
  const [shortCodeState, setShortCodeState] = useState(() => getFirstState(held));
  const [shortCodeLoading, setShortCodeLoading] = useState(false);
  const { isInternetReachable } = useNetworkContext();
  const [createSelection] = useCreateOrderSelectionByMultipleTypeMutation();
  const { wasRedeemed, hasInvalidOffer } = useChecks();
  const latestRun = useRef<AbortController>(undefined);

  const { shortCode, expiry } = held;
  useEffect(() => {
    if (!expiry) return undefined;
    const expire = () =>
      setShortCodeState((state) =>
        // The guest is yet to hear what came of it.
        state === ShortCodeState.Claimed ? state : ShortCodeState.Expired,
      );
    if (isExpired(expiry)) {
      expire();
      return undefined;
    }
    const timer = setTimeout(expire, Math.min(differenceMsFromNow(expiry), LONGEST_TIMER_MS));
    return () => clearTimeout(timer);
  }, [expiry]);

  const stop = () => {
    latestRun.current?.abort();
    latestRun.current = undefined;
    setShortCodeLoading(false);
  };

  const fail = () => {
    clearHeld();
    setShortCodeState(ShortCodeState.RequestError);
  };

  const requestCode = async (request: ShortCodeRequest, signal: AbortSignal) => {
    const { inRestaurantOrder, restaurantId, loyaltyId } = request;
    const asked: IssuedCode = { askedAt: new Date().toISOString(), hasRewards: hasReward(request) };
    // Before it is sent: the restaurant may take a code whose answer the phone has lost.
    setIssued(asked);
    const { data, error } = await createSelection({
      variables: {
        inRestaurantOrder,
        restaurantId,
        loyaltyId,
        ostTypes: [LoyaltyOstType.LOYALTY_ID, LoyaltyOstType.OTP],
      },
      context: { fetchOptions: { signal } },
    });
    if (signal.aborted) return;
    if (error) throw error;
    const created = data?.loyaltyCreateOrderSelectionByMultipleType?.find(
      (selection) => selection?.ostType === LoyaltyOstType.OTP,
    );
    if (!created) return;
    const code = { shortCode: created.key, expiry: created.expirationTime };
    setIssued({ ...asked, ...code });
    setHeld(code);
    setShortCodeState(ShortCodeState.Pending);
  };

  const readState = useStableCallback(() => shortCodeState);
  const readIsOnline = useStableCallback(() => isInternetReachable);

  const run = async (request: ShortCodeRequest, signal: AbortSignal): Promise<void> => {
    // Asked while the changes settle, so that the new code comes no later.
    const redeemed = issued
      ? wasRedeemed(issued, request.loyaltyId, hasReward(request))
      : Promise.resolve(false);
    redeemed.catch(noop);
    await wait(SETTLING_MS);
    if (signal.aborted) return;
    // Some of the questions would wait until the network is back.
    if (!readIsOnline()) return fail();
    try {
      const isRedeemed = await redeemed;
      if (signal.aborted) return;
      if (isRedeemed) return setShortCodeState(ShortCodeState.Claimed);
    } catch {
      return signal.aborted ? undefined : fail();
    }
    if (readState() === ShortCodeState.Expired && request.appliedOffers.length > 0) {
      const isInvalid = await hasInvalidOffer(request);
      if (signal.aborted) return;
      if (isInvalid) return setShortCodeState(ShortCodeState.OfferValidationError);
    }
    try {
      await requestCode(request, signal);
    } catch {
      if (!signal.aborted) fail();
    }
  };

  const getNewShortCode = useStableCallback(async (request: ShortCodeRequest): Promise<void> => {
    latestRun.current?.abort();
    const own = new AbortController();
    latestRun.current = own;
    setShortCodeLoading(true);
    try {
      await run(request, own.signal);
    } catch (error) {
      logger.error(`Error generating a short code: ${String(error)}`);
    }
    if (latestRun.current === own) setShortCodeLoading(false);
  });

  // A question that was on its way when the network went waits for it to return.
  const giveUp = useStableCallback(() => {
    if (!shortCodeLoading) return;
    stop();
    fail();
  });
  useEffect(() => {
    if (!isInternetReachable) giveUp();
  }, [isInternetReachable, giveUp]);

  /** The code no longer stands for what the guest wants to redeem. */
  const resetShortCode = useStableCallback(() => {
    stop();
    clearHeld();
    setShortCodeState(ShortCodeState.None);
  });

  return {
    shortCode,
    shortCodeLoading,
    shortCodeState,
    /** Since when the restaurant may have taken the code. */
    shortCodeAskedAt: issued?.askedAt,
    /** A code is out that the restaurant would still take. */
    isShortCodeOut: issued !== null,
    getNewShortCode,
    resetShortCode,
    /** The guest knows what came of it, or it was another guest's. */
    forgetIssuedCode: clearIssued,
    setShortCodeClaimed: useStableCallback(() => setShortCodeState(ShortCodeState.Claimed)),
    setShortCodeExpired: useStableCallback(() => setShortCodeState(ShortCodeState.Expired)),
  };
}
