import { useEffect } from 'react';

import { useCheckRefundEligibilityQuery } from '@/generated/graphql-gateway';
import { RefundIneligibilityReason } from '@/generated/graphql-gateway/enums';
import { CustomEventNames, EventTypes } from '@/state/amplitude/event-names';
import { logEvent } from '@/state/amplitude/log-event';
import { useFormatMessage } from '@/state/intl/format-message';
import { useMemoAll } from '@/utils/hooks/use-memo-all';
import { useLogUserErrorMessage } from '@/utils/logger/log-user-error-message';

function useCheckOrderEligibilityQuery(orderId: string | null | undefined) {
  const { data, loading } = useCheckRefundEligibilityQuery({
    variables: { tovarOrderId: orderId ?? '' },
    // What is being delivered arrives, and can be refunded then.
    fetchPolicy: 'cache-and-network',
    skip: !orderId,
  });
  return { loading, reason: data?.checkRefundEligibility?.ineligibilityReason ?? undefined };
}

/** Why an order can't be refunded, in the guest's language; empty when it can. */
function useRefundIneligibilityReason(reason: RefundIneligibilityReason | undefined): string {
  const formatMessage = useFormatMessage();
  if (!reason) return '';
  switch (reason) {
    case RefundIneligibilityReason.ALREADY_REFUNDED:
      return formatMessage({ id: 'supportFormOrderAlreadyRefunded' });
    case RefundIneligibilityReason.ORDER_BEING_DELIVERED:
      return formatMessage({ id: 'supportFormDeliveryActive' });
    default:
      return formatMessage({ id: 'supportFormRefundGenericError' });
  }
}

/** Whether the gateway would give a guest the money back. */
export function useRefundEligibility({ orderId }: { orderId: string | null | undefined }) {
  const { loading, reason } = useCheckOrderEligibilityQuery(orderId);
  const refundIneligibilityReason = useRefundIneligibilityReason(reason);
  useLogUserErrorMessage({ message: refundIneligibilityReason });
  const eligibility = useMemoAll({
    isDeterminingRefundEligibility: loading,
    refundIneligibilityReason,
    isDeliveryActive: reason === RefundIneligibilityReason.ORDER_BEING_DELIVERED,
  });

  useEffect(() => {
    if (eligibility.isDeterminingRefundEligibility) return;
    logEvent(CustomEventNames.REFUND_ELIGIBILITY_CHECK, EventTypes.Other, {
      message: 'Refund eligibility check results',
      orderId: orderId ?? '',
      ineligibilityReason: reason,
      ...eligibility,
    });
  }, [eligibility, orderId, reason]);
  return eligibility;
}
