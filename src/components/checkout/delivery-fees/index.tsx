import { useState } from 'react';

import { AmountLine } from '@/components/checkout/totals/amount-line';
import {
  CurrencyLineSkeleton,
  Total,
  TotalLabel,
  TotalLabelContainer,
  TotalsRow,
} from '@/components/checkout/totals/rows';
import { TaxesRow } from '@/components/checkout/totals/taxes';
import { Currency } from '@/components/currency';
import { VStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { computeDeliveryFee } from '@/state/loyalty/discounts';

import { DeliveryFeesModal } from './delivery-fees-modal';
import { geographicalFeeLabelIdMap } from './labels';

/** Of a priced delivery, in cents. */
export interface DeliveryFeeSums {
  /** With the fees below in it, as the gateway charges it. */
  deliveryFee: number | null;
  deliveryFeeDiscount: number | null;
  serviceFeeCents: number;
  smallCartFeeCents: number;
  geographicalFeeCents: number;
  taxCents: number;
  subTotalCents: number;
  isLoading: boolean;
}

/** The fee for the way, or what the guest doesn't have to pay for it. */
export function DeliveryFees({
  deliveryFee,
  deliveryFeeDiscount,
  isFreeDelivery,
  isLoading = false,
}: {
  deliveryFee: number;
  deliveryFeeDiscount: number | null;
  isFreeDelivery: boolean;
  isLoading?: boolean;
}) {
  const formatMessage = useFormatMessage();
  if (!isFreeDelivery) return <Currency amount={deliveryFee} isLoading={isLoading} />;
  return (
    <Currency
      isBold
      amount={deliveryFeeDiscount ?? 0}
      prefix={`${formatMessage({ id: 'free' })}\u00a0`}
      textProps={{ color: primitive.zu.$alertRed }}
    />
  );
}

export const toFeesOfModal = (sums: DeliveryFeeSums) => ({
  deliveryFeeCents: getNetDeliveryFee(sums),
  serviceFeeCents: sums.serviceFeeCents,
  smallCartFeeCents: sums.smallCartFeeCents,
  geographicalFeeCents: sums.geographicalFeeCents,
  subTotalCents: sums.subTotalCents,
  isLoading: sums.isLoading,
});

export const getNetDeliveryFee = ({ deliveryFee, deliveryFeeDiscount, ...fees }: DeliveryFeeSums) =>
  computeDeliveryFee({ ...fees, feeCents: deliveryFee, feeDiscountCents: deliveryFeeDiscount });

export const hasFurtherFees = (sums: DeliveryFeeSums): boolean =>
  Boolean(sums.serviceFeeCents || sums.smallCartFeeCents || sums.geographicalFeeCents);

/** What the cart's bill says of a delivery, fee by fee, down to the taxes. */
export function TaxesAndFees({
  dropoffState,
  ...sums
}: DeliveryFeeSums & { dropoffState: string | null | undefined }) {
  const formatMessage = useFormatMessage();
  const [isModalOpen, setIsModalOpen] = useState(false);
  if (sums.isLoading) {
    return (
      <>
        <CurrencyLineSkeleton />
        <CurrencyLineSkeleton />
        <CurrencyLineSkeleton />
      </>
    );
  }
  const net = getNetDeliveryFee(sums);
  const isFree = net === 0;
  const geographicalLabel = geographicalFeeLabelIdMap[dropoffState ?? ''] ?? 'geographicalFee';
  return (
    <>
      {hasFurtherFees(sums) ? (
        <TotalLabelContainer>
          <TotalLabel>{formatMessage({ id: 'deliveryFees' })}</TotalLabel>
          <IconButton
            iconName="info"
            aria-label={formatMessage({ id: 'taxesAndFeesButtonAriaLabel' })}
            onPress={() => setIsModalOpen(true)}
          />
        </TotalLabelContainer>
      ) : (
        <AmountLine
          label={formatMessage({ id: 'deliveryFee' })}
          amount={net}
          testID="delivery-fee-amount"
        />
      )}
      <VStack pl="$4" gap="$1">
        <TotalsRow accessible>
          <TotalLabel isFreeDelivery={isFree}>{formatMessage({ id: 'deliveryFee' })}</TotalLabel>
          <Total>
            <DeliveryFees
              deliveryFee={net}
              deliveryFeeDiscount={sums.deliveryFeeDiscount}
              isFreeDelivery={isFree}
            />
          </Total>
        </TotalsRow>
        {sums.geographicalFeeCents > 0 ? (
          <AmountLine
            label={(formatMessage as (message: { id: string }) => string)({
              id: geographicalLabel,
            })}
            amount={sums.geographicalFeeCents}
            testID="geographical-fee-amount"
          />
        ) : null}
        {sums.serviceFeeCents > 0 ? (
          <AmountLine
            label={formatMessage({ id: 'serviceFee' })}
            amount={sums.serviceFeeCents}
            testID="service-fee-amount"
          />
        ) : null}
        {sums.smallCartFeeCents > 0 ? (
          <AmountLine
            label={formatMessage({ id: 'smallCartFee' })}
            amount={sums.smallCartFeeCents}
            testID="small-cart-fee-amount"
          />
        ) : null}
      </VStack>
      <TaxesRow taxCents={sums.taxCents} />
      <DeliveryFeesModal
        {...toFeesOfModal(sums)}
        open={isModalOpen}
        onClose={() => setIsModalOpen(false)}
      />
    </>
  );
}
