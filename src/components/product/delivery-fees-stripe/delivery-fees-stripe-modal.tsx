import type { ReactNode } from 'react';

import { Currency } from '@/components/currency';
import { Dialog } from '@/components/dialog';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';
import { centsToDollarString } from '@/utils/intl/format-currency';

import type { DeliveryFeeRecord } from './use-delivery-fees-stripe';

function FeeItem({
  testID,
  name,
  amount,
  children,
}: {
  testID: string;
  name: string;
  amount: ReactNode;
  children: ReactNode;
}) {
  return (
    <VStack testID={testID} gap="$1">
      <HStack>
        <Text bold>{`${name}: `}</Text>
        {amount}
      </HStack>
      <Text variant="copyTwo">{children}</Text>
    </VStack>
  );
}

interface Props {
  open: boolean;
  onClose: () => void;
  fees: DeliveryFeeRecord;
  smallCartFeeThreshold: number;
}

/** What each fee of a delivery is for. */
export function DeliveryFeesStripeModal({ open, onClose, fees, smallCartFeeThreshold }: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  if (!open) return null;
  const { fee, geographicalFee = 0, serviceFeePercent, smallCartFee } = fees;
  return (
    <Dialog
      showDialog
      testID="delivery-fees-stripe-modal"
      modalAppearanceEventMessage="Delivery Fees Stripe Modal"
      heading={formatMessage({ id: 'deliveryFees' })}
      onDismiss={onClose}
      actions={
        <ActionButton
          variant={ActionButtonVariants.TEXT_ONLY}
          testID="delivery-fees-modal-ok-btn"
          onPress={onClose}
        >
          {formatMessage({ id: 'okayButtonText' })}
        </ActionButton>
      }
    >
      <VStack maxWidth="320px" gap="$4">
        <FeeItem
          testID="delivery-fee-item"
          name={formatMessage({ id: 'deliveryFee' })}
          amount={<Currency isBold amount={fee} />}
        >
          {formatMessage({ id: 'deliveryFeeDescription' })}
        </FeeItem>
        {geographicalFee > 0 ? (
          <FeeItem
            testID="geographical-fee-item"
            name={formatMessage({ id: 'geographicalFee' })}
            amount={<Currency isBold amount={geographicalFee} />}
          >
            {formatMessage(
              { id: 'geographicalFeeDescription' },
              { geographicalFeeAmount: centsToDollarString(geographicalFee) },
            )}
          </FeeItem>
        ) : null}
        {serviceFeePercent > 0 ? (
          <FeeItem
            testID="service-fee-item"
            name={formatMessage({ id: 'serviceFee' })}
            amount={<Text bold>{`${serviceFeePercent}%`}</Text>}
          >
            {formatMessage({ id: 'serviceFeeDescription' }, { percent: serviceFeePercent })}
          </FeeItem>
        ) : null}
        {smallCartFee > 0 ? (
          <FeeItem
            testID="small-cart-fee-item"
            name={formatMessage({ id: 'smallCartFee' })}
            amount={<Currency isBold amount={smallCartFee} />}
          >
            {formatMessage(
              { id: 'smallCartFeeDescription' },
              { amount: formatCurrencyForLocale(smallCartFeeThreshold) },
            )}
          </FeeItem>
        ) : null}
      </VStack>
    </Dialog>
  );
}
