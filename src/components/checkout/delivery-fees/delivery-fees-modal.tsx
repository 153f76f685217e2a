import type { ReactNode } from 'react';

import { Currency } from '@/components/currency';
import { Dialog } from '@/components/dialog';
import { ActionButton, ActionButtonVariants } from '@/ruv/components/action-button';
import { HStack, VStack } from '@/ruv/components/box';
import { LinkBase } from '@/ruv/components/link-base';
import { Text } from '@/ruv/components/text';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';
import { platform } from '@/utils/environment';
import { centsToDollarString } from '@/utils/intl/format-currency';
import { routes } from '@/utils/routing/routes';

import { useActiveTieredDeliveryFees } from './active-tier';

interface FeeProps {
  testID: string;
  name: string;
  cents: number;
  isLoading: boolean;
  children?: ReactNode;
}

const Fee = ({ testID, name, cents, isLoading, children }: FeeProps) => (
  <VStack testID={testID} gap="$1">
    <HStack>
      <Text bold>{`${name}: `}</Text>
      <Currency isBold amount={cents} isLoading={isLoading} />
    </HStack>
    {children ? <Text variant="copyTwo">{children}</Text> : null}
  </VStack>
);

export interface DeliveryFeesModalProps {
  open: boolean;
  onClose: () => void;
  subTotalCents: number;
  /** For the way alone. */
  deliveryFeeCents: number;
  serviceFeeCents: number;
  geographicalFeeCents: number;
  smallCartFeeCents: number;
  isLoading: boolean;
}

/** Explains each fee of this delivery. */
export function DeliveryFeesModal({
  open,
  onClose,
  subTotalCents,
  deliveryFeeCents,
  serviceFeeCents,
  geographicalFeeCents,
  smallCartFeeCents,
  isLoading,
}: DeliveryFeesModalProps) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const { tier, smallCartFeeThreshold } = useActiveTieredDeliveryFees({
    platform: platform(),
    subTotalCents,
  });
  if (!open) return null;
  return (
    <Dialog
      showDialog
      testID="delivery-fees-modal"
      modalAppearanceEventMessage="Delivery Fees Modal"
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
        <Fee
          testID="delivery-fee-item"
          name={formatMessage({ id: 'deliveryFee' })}
          cents={deliveryFeeCents}
          isLoading={isLoading}
        >
          {formatMessage({ id: 'deliveryFeeDescription' })}{' '}
          <LinkBase
            isInline
            isUnderlined
            variant="copyTwo"
            color="token.text-active"
            to={routes.deliveryTerms}
            onPress={onClose}
          >
            {formatMessage({ id: 'deliveryTermsHeading' })}
          </LinkBase>
        </Fee>
        {geographicalFeeCents > 0 ? (
          <Fee
            testID="geographical-fee-item"
            name={formatMessage({ id: 'geographicalFee' })}
            cents={geographicalFeeCents}
            isLoading={isLoading}
          >
            {formatMessage(
              { id: 'geographicalFeeDescription' },
              { geographicalFeeAmount: centsToDollarString(geographicalFeeCents) },
            )}
          </Fee>
        ) : null}
        {serviceFeeCents > 0 ? (
          <Fee
            testID="service-fee-item"
            name={formatMessage({ id: 'serviceFee' })}
            cents={serviceFeeCents}
            isLoading={isLoading}
          >
            {formatMessage({ id: 'serviceFeeDescription' }, { percent: tier.serviceFeePercent })}
          </Fee>
        ) : null}
        {smallCartFeeCents > 0 ? (
          <Fee
            testID="small-cart-fee-item"
            name={formatMessage({ id: 'smallCartFee' })}
            cents={smallCartFeeCents}
            isLoading={isLoading}
          >
            {smallCartFeeThreshold > 0
              ? formatMessage(
                  { id: 'smallCartFeeDescription' },
                  { amount: formatCurrencyForLocale(smallCartFeeThreshold) },
                )
              : null}
          </Fee>
        ) : null}
      </VStack>
    </Dialog>
  );
}
