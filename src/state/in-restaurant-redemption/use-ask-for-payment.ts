import { useLatestPaymentTransactionLazyQuery } from '@/generated/graphql-gateway';
import type { IsoCountryCode, OperationStatus } from '@/generated/graphql-gateway/enums';
import { POLL } from '@/remote/graphql/request-limits';
import { useLocale } from '@/state/intl';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';

/** By the gateway's clock; 0 for no payment at all. */
interface LatestPayment {
  at: number;
  status: OperationStatus | null | undefined;
}

/** Asks for the guest's latest payment. */
export function useAskForPayment() {
  const feCountryCode = useLocale().feCountryCode as IsoCountryCode;
  const [ask] = useLatestPaymentTransactionLazyQuery({
    fetchPolicy: 'no-cache',
    context: POLL,
  });
  return useStableCallback(async (): Promise<LatestPayment> => {
    const { data, error } = await ask({ variables: { feCountryCode } });
    if (error) throw error;
    const payment = data?.latestPaymentTransaction;
    return { at: Date.parse(payment?.createdAt ?? '') || 0, status: payment?.status };
  });
}
