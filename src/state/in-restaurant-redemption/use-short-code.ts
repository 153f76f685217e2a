import { useEffect, useRef, useState } from 'react';

import { useCreateOrderSelectionByMultipleTypeMutation } from '@/generated/graphql-gateway';
import { LoyaltyOstType, LoyaltyPromotionType } from '@/generated/graphql-gateway/enums';
import type { LoyaltyInRestaurantOrderLineItem } from '@/generated/graphql-gateway/types';
import { LaunchDarklyFlag, useFlag } from '@/state/launchdarkly';
import { useLoyaltyIncentivesEvaluation } from '@/state/loyalty/evaluation/use-loyalty-incentives-evaluation';
import { useNetworkContext } from '@/state/network';
import type { ServiceMode } from '@/state/service-mode/modes';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { StorageKeys } from '@/utils/local-storage';
import { useLocalStorageState } from '@/utils/local-storage/use-local-storage-state';
import { logger } from '@/utils/logger';
import { noop } from '@/utils/noop';
import { runAt } from '@/utils/run-at';

import { ICartEntryType } from './cart-entry';
import type { OfferToCheck } from './line-items';
import { isExpired, ShortCodeState } from './short-code-state';
import { useAskForPayment } from './use-ask-for-payment';
import { useAskForRedemption, useWasRedeemed, type IssuedCode } from './use-was-redeemed';

/** Changes that follow each other this quickly get one code. */
const SETTLING_MS = 250;
/** How long a guest at the till waits for what may be left unknown. */
const PATIENCE_MS = 2000;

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

const getQuantities = ({ inRestaurantOrder }: ShortCodeRequest): Record<string, number> =>
  Object.fromEntries(inRestaurantOrder.map(({ referenceId, quantity }) => [referenceId, quantity]));

const NO_CODE: HeldCode = {};
const wait = (ms: number) => new Promise<void>((resolve) => void setTimeout(resolve, ms));

type LastVisits = Pick<IssuedCode, 'lastRedemptionAt' | 'lastPaymentAt'>;

function getFirstState({ shortCode, expiry }: HeldCode): ShortCodeState {
  if (!shortCode) return ShortCodeState.None;
  return expiry && isExpired(expiry) ? ShortCodeState.Expired : ShortCodeState.Pending;
}

/** What has to be asked before there may be a new code. */
function useChecks() {
  const wasRedeemed = useWasRedeemed();
  const askForRedemption = useAskForRedemption();
  const askForPayment = useAskForPayment();
  const isQuickPayOffered = useFlag(LaunchDarklyFlag.ENABLE_ID_AND_PAY_FE);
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

  /** The last visits of the guest, as far as they matter for this code. */
  const askForVisits = (request: ShortCodeRequest) => ({
    redemption: hasReward(request) ? askForRedemption(request.loyaltyId) : undefined,
    payment: isQuickPayOffered ? askForPayment() : undefined,
  });
  return { wasRedeemed, hasInvalidOffer, askForVisits };
}

/** The code that the guest shows at the counter: the newest request decides, across restarts. */
export function useShortCode(
  /** Takes out what a code has redeemed, which changes the request. */
  removeTaken: (quantities: Readonly<Record<string, number>>) => void,
) {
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
  const { wasRedeemed, hasInvalidOffer, askForVisits } = useChecks();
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
    return runAt(Date.parse(expiry), expire);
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

  const requestCode = async (
    request: ShortCodeRequest,
    signal: AbortSignal,
    lastVisits: LastVisits,
  ) => {
    const { inRestaurantOrder, restaurantId, loyaltyId } = request;
    const asked = {
      askedAt: new Date().toISOString(),
      hasRewards: hasReward(request),
      quantities: getQuantities(request),
    };
    // Before it is sent: the restaurant may take a code whose answer the phone has lost.
    setIssued({ ...asked, ...lastVisits });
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
    const { key, expirationTime } = created;
    // A new code can't have run out: with a phone's clock so wrong, the gateway says when it has.
    const code = { shortCode: key, expiry: isExpired(expirationTime) ? undefined : expirationTime };
    // From a slow gateway, the last visits may be known only now.
    setIssued({ ...asked, ...lastVisits, ...code });
    setHeld(code);
    setShortCodeState(ShortCodeState.Pending);
  };

  const readState = useStableCallback(() => shortCodeState);
  const readIsOnline = useStableCallback(() => isInternetReachable);

  const run = async (request: ShortCodeRequest, signal: AbortSignal): Promise<void> => {
    // Asked while the changes settle, so that the new code comes no later.
    const { redemption, payment } = askForVisits(request);
    const lastVisits: LastVisits = {};
    const areVisitsKnown = Promise.allSettled([
      redemption?.then((at) => void (lastVisits.lastRedemptionAt = at)),
      payment?.then(({ at }) => void (lastVisits.lastPaymentAt = at)),
    ]);
    const isPatienceOver = wait(PATIENCE_MS);
    const redeemed = issued
      ? wasRedeemed(issued, request.loyaltyId, redemption)
      : Promise.resolve(false);
    redeemed.catch(noop);
    await wait(SETTLING_MS);
    if (signal.aborted) return;
    // Some of the questions would wait until the network is back.
    if (!readIsOnline()) return fail();
    try {
      const isRedeemed = await redeemed;
      if (signal.aborted) return;
      const taken = isRedeemed ? issued?.quantities : undefined;
      const wanted = Object.entries(getQuantities(request));
      if (taken && wanted.some(([id, quantity]) => quantity > (taken[id] ?? 0))) {
        // What was added since is for the next visit, which needn't wait for news of the last one.
        clearIssued();
        return removeTaken(taken);
      }
      if (isRedeemed) {
        // Until the guest hears of it, the code that was used stands there.
        setHeld({ shortCode: issued?.shortCode, expiry: issued?.expiry });
        return setShortCodeState(ShortCodeState.Claimed);
      }
    } catch {
      return signal.aborted ? undefined : fail();
    }
    if (readState() === ShortCodeState.Expired && request.appliedOffers.length > 0) {
      const isInvalid = await hasInvalidOffer(request);
      if (signal.aborted) return;
      if (isInvalid) return setShortCodeState(ShortCodeState.OfferValidationError);
    }
    await Promise.race([areVisitsKnown, isPatienceOver]);
    if (signal.aborted) return;
    try {
      await requestCode(request, signal, lastVisits);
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
    /** The one that the restaurant may have taken, or may still take. */
    issuedCode: issued,
    getNewShortCode,
    resetShortCode,
    /** The guest knows what came of it, or it was another guest's. */
    forgetIssuedCode: clearIssued,
    setShortCodeClaimed: useStableCallback(() => setShortCodeState(ShortCodeState.Claimed)),
    setShortCodeExpired: useStableCallback(() => setShortCodeState(ShortCodeState.Expired)),
  };
}
