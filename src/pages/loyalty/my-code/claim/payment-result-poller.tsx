import { useState } from 'react';

import { OperationStatus } from '@/generated/graphql-gateway/enums';
import {
  useFeatureLoyaltyShortCodePaymentErrorModalQuery,
  useFeatureLoyaltyShortCodePaymentSuccessModalQuery,
} from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { isExpired, ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';
import { useAskForPayment } from '@/state/in-restaurant-redemption/use-ask-for-payment';
import { useAskForClaim, type IssuedCode } from '@/state/in-restaurant-redemption/use-was-redeemed';
import { useFormatMessage } from '@/state/intl/format-message';
import { useLoyaltyUserId } from '@/state/loyalty/use-loyalty-user';
import { usePolling } from '@/utils/hooks/use-polling';

import { ShortCodeConfirmationModal } from './confirmation-modal';
import { ResultModal } from './result-modal';
import { usePollingInterval } from './use-polling-interval';

const variables = { featureLoyaltyUIId: FEATURE_LOYALTY_UI_SINGLETON };

function ShortCodePaymentResultModal({ paymentResult }: { paymentResult: OperationStatus }) {
  const formatMessage = useFormatMessage();
  const success = useFeatureLoyaltyShortCodePaymentSuccessModalQuery({ variables });
  const error = useFeatureLoyaltyShortCodePaymentErrorModalQuery({ variables });
  const isLoading = (success.loading && !success.data) || (error.loading && !error.data);
  if (isLoading) return null;
  const onSuccess = success.data?.LoyaltyUI?.shortCodePaymentSuccessModalContent;
  const onError = error.data?.LoyaltyUI?.shortCodePaymentErrorModalContent;
  const isPaid = paymentResult === OperationStatus.SUCCESSFUL;
  return (
    <ResultModal
      content={isPaid ? onSuccess : onError}
      defaultHeader={formatMessage({ id: isPaid ? 'shortCodeUsed' : 'pspPaymentDeclinedTitle' })}
      image={onSuccess?.image}
      canDismiss={isPaid}
      testID="short-code-payment-result-modal"
      imageAlt="short-code-payment-result"
      modalAppearanceEventMessage="Loyalty Shortcode Payment result Modal"
    />
  );
}

/** With quick pay the till takes the money too: tells the guest what came of it. */
export function ShortCodePaymentResultPoller() {
  const { shortCodeState, issuedCode, isQuickPayEnabled } = useInRestaurantRedemptionContext();
  const { loyaltyUserId = '' } = useLoyaltyUserId();
  const askForPayment = useAskForPayment();
  const askForClaim = useAskForClaim();
  const interval = usePollingInterval();
  // A result belongs to the code that was paid with, which the time of its request tells apart.
  // Without a status nothing was paid through the app, as when the guest had cash in hand.
  const [result, setResult] = useState<{ askedAt: string; status?: OperationStatus }>();
  const isPaying = isQuickPayEnabled && shortCodeState === ShortCodeState.Claimed;
  const ownResult = result?.askedAt === issuedCode?.askedAt ? result : undefined;

  /** With the phone's clock far ahead, only the gateway knows. */
  const hasRunOut = async ({ shortCode, expiry }: IssuedCode): Promise<boolean> => {
    if (expiry || !shortCode) return isExpired(expiry ?? '');
    return (await askForClaim(shortCode, loyaltyUserId)) === 'notFound';
  };
  const ask = async () => {
    if (!issuedCode) return;
    const { askedAt, lastPaymentAt = Date.parse(askedAt) } = issuedCode;
    const payment = await askForPayment().catch(() => undefined);
    const status = payment && payment.at > lastPaymentAt ? payment.status : undefined;
    if (status && status !== OperationStatus.REQUESTED) setResult({ askedAt, status });
    else if (await hasRunOut(issuedCode)) setResult({ askedAt });
  };
  // A payment that comes late is still told of while the guest reads.
  usePolling(ask, isPaying && !ownResult?.status ? interval : 0, issuedCode?.askedAt);

  // Where nobody asks for payments, the guest hears of the claim alone.
  if (!isPaying || (!ownResult && interval)) return null;
  return ownResult?.status ? (
    <ShortCodePaymentResultModal paymentResult={ownResult.status} />
  ) : (
    <ShortCodeConfirmationModal />
  );
}
