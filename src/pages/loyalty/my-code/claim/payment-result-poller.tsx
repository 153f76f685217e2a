import { useState } from 'react';

import { useLatestPaymentTransactionLazyQuery } from '@/generated/graphql-gateway';
import { OperationStatus, type IsoCountryCode } from '@/generated/graphql-gateway/enums';
import {
  useFeatureLoyaltyShortCodePaymentErrorModalQuery,
  useFeatureLoyaltyShortCodePaymentSuccessModalQuery,
} from '@/generated/sanity-graphql';
import { FEATURE_LOYALTY_UI_SINGLETON } from '@/state/content/use-feature-loyalty-ui';
import { useInRestaurantRedemptionContext } from '@/state/in-restaurant-redemption';
import { ShortCodeState } from '@/state/in-restaurant-redemption/short-code-state';
import { useLocale } from '@/state/intl';
import { useFormatMessage } from '@/state/intl/format-message';
import { usePolling } from '@/utils/hooks/use-polling';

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
  const { feCountryCode } = useLocale();
  const { shortCodeState, shortCodeAskedAt, isQuickPayEnabled } =
    useInRestaurantRedemptionContext();
  const [askForPayment] = useLatestPaymentTransactionLazyQuery({
    fetchPolicy: 'no-cache',
    context: { isPoll: true, queryDeduplication: false },
  });
  const interval = usePollingInterval();
  // A result belongs to the code that was paid with, which the time of its request tells apart.
  const [result, setResult] = useState<{ askedAt: string; status: OperationStatus }>();
  const isPaying =
    isQuickPayEnabled && shortCodeState === ShortCodeState.Claimed && Boolean(shortCodeAskedAt);
  const status = result && result.askedAt === shortCodeAskedAt ? result.status : undefined;

  const ask = async () => {
    if (!shortCodeAskedAt) return;
    const { data } = await askForPayment({
      variables: { feCountryCode: feCountryCode as IsoCountryCode },
    });
    const payment = data?.latestPaymentTransaction;
    if (!payment?.status || payment.status === OperationStatus.REQUESTED) return;
    const isOwn = Date.parse(payment.createdAt ?? '') >= Date.parse(shortCodeAskedAt);
    if (isOwn) setResult({ askedAt: shortCodeAskedAt, status: payment.status });
  };
  usePolling(ask, isPaying && !status ? interval : 0, shortCodeAskedAt);

  return isPaying && status ? <ShortCodePaymentResultModal paymentResult={status} /> : null;
}
