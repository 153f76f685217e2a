import { useEffect } from 'react';

import { useFeatureLoyaltyShortCodeConfirmationModalQuery } from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import {
  ShortCodePollingStatus,
  ShortCodeState,
} from '@/state/in-restaurant-redemption/short-code-state';
import { useShortCodePollStatus } from '@/state/in-restaurant-redemption/use-short-code-poll-status';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';

import { ResultModal } from './result-modal';
import { usePollingInterval } from './use-polling-interval';

function ShortCodeConfirmationModal() {
  const formatMessage = useFormatMessage();
  const { data, loading } = useFeatureLoyaltyShortCodeConfirmationModalQuery({
    variables: { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON },
  });
  if (loading && !data) return null;
  return (
    <ResultModal
      content={data?.LoyaltyUI?.shortCodeConfirmationModalContent}
      defaultHeader={formatMessage({ id: 'shortCodeUsed' })}
      testID="short-code-confirmation-modal"
      imageAlt="short-code-confirmation"
      modalAppearanceEventMessage="Loyalty Shortcode Confirmation Modal"
    />
  );
}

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
