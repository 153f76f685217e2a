import { useEffect } from 'react';

import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import {
  ShortCodePollingStatus,
  ShortCodeState,
} from '@/state/in-restaurant-redemption/short-code-state';
import { useShortCodePollStatus } from '@/state/in-restaurant-redemption/use-short-code-poll-status';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

import { ShortCodeConfirmationModal } from './confirmation-modal';
import { usePollingInterval } from './use-polling-interval';

/** Watches the code while it waits at the counter, and tells the guest when it was taken. */
export function ShortCodeOfferStatusPoller() {
  const { loyaltyUserId } = useLoyaltyUserId();
  const {
    shortCode,
    shortCodeLoading,
    shortCodeState,
    isQuickPayEnabled,
    setShortCodeClaimed,
    setShortCodeExpired,
    setPollingShortCodeStatus,
  } = useInRestaurantRedemptionContext();
  const status = useShortCodePollStatus({
    loyaltyId: loyaltyUserId,
    shortCode,
    skipPolling: shortCodeLoading || shortCodeState !== ShortCodeState.Pending,
    pollInterval: usePollingInterval(),
  });

  useEffect(() => {
    setPollingShortCodeStatus(status);
    if (status === ShortCodePollingStatus.Confirmed) setShortCodeClaimed();
    if (status === ShortCodePollingStatus.NotFound) setShortCodeExpired();
  }, [status, setPollingShortCodeStatus, setShortCodeClaimed, setShortCodeExpired]);

  // With quick pay the guest hears of it once the payment is settled.
  const isShown = shortCodeState === ShortCodeState.Claimed && !isQuickPayEnabled;
  return isShown ? <ShortCodeConfirmationModal /> : null;
}
