import { useState } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { HStack, VStack } from '@/ruv/components/box';
import { Icon } from '@/ruv/components/icon';
import { InlineAlert } from '@/ruv/components/inline-alert';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { getSumDue } from '@/state/payment/sum-due';
import type { CashAppDetails } from '@/state/payment/value';
import { logger } from '@/utils/logger';
import {
  LogUserErrorSeverity,
  useLogUserErrorMessage,
} from '@/utils/logger/log-user-error-message';

import { useCashAppPayment } from '../use-cash-app-payment';

import { WalletButton } from './wallet-button';

interface Props {
  serverOrder: OrderFragment | null | undefined;
  /** In cents. */
  tipAmount?: number;
  showLoading?: boolean;
  /**
   * Whether the order can be placed as it is. Asked before the guest is sent to Cash App, which takes
   * the money at once.
   */
  canPay: () => boolean;
  onResult: (details: CashAppDetails) => void;
  /** The tip stays as it is while Cash App knows the sum. */
  setIsTipLocked: (isLocked: boolean) => void;
}

/** Pays the order with Cash App. */
export function CashAppButton({
  serverOrder,
  tipAmount,
  showLoading = false,
  canPay,
  onResult,
  setIsTipLocked,
}: Props) {
  const formatMessage = useFormatMessage();
  const requestPayment = useCashAppPayment();
  const [isPaying, setIsPaying] = useState(false);
  const [problem, setProblem] = useState<'cashAppDecline' | 'cashAppError'>();
  const message = problem ? formatMessage({ id: problem }) : '';
  useLogUserErrorMessage({
    message: message && `CashAppButton: ${message}`,
    severity: LogUserErrorSeverity.Recoverable,
  });

  const pay = async () => {
    setProblem(undefined);
    if (!canPay()) return;
    setIsPaying(true);
    setIsTipLocked(true);
    try {
      const details = await requestPayment({
        total: getSumDue(serverOrder, tipAmount),
        tax: serverOrder?.cart.taxCents ?? 0,
      });
      if (details) onResult(details);
      else setProblem('cashAppDecline');
    } catch (error) {
      const orderId = serverOrder?.tovarOrderId;
      logger.error({ error, message: 'CashAppError - payment failed', orderId });
      setProblem('cashAppError');
    }
    setIsPaying(false);
    setIsTipLocked(false);
  };

  return (
    <VStack gap="$3">
      {message ? <InlineAlert status="error" message={message} /> : null}
      <WalletButton
        name="Cash App Pay"
        background="black"
        logo={
          <HStack alignItems="center" gap="$2">
            <Icon variant="cashAppLogoMark" size="6" aria-hidden />
            <Text color="white" fontSize={20} fontWeight="bold">
              {formatMessage({ id: 'cashAppPay' })}
            </Text>
          </HStack>
        }
        isLoading={isPaying || showLoading}
        onPress={() => void pay()}
      />
    </VStack>
  );
}
