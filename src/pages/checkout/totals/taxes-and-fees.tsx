import { useState } from 'react';

import {
  getNetDeliveryFee,
  hasFurtherFees,
  toFeesOfModal,
  type DeliveryFeeSums,
} from '@/components/checkout/delivery-fees';
import { DeliveryFeesModal } from '@/components/checkout/delivery-fees/delivery-fees-modal';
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
import { IconButton } from '@/ruv/components/icon-button';
import { useFormatMessage } from '@/state/intl/format-message';

/** All that a delivery costs in one line, with the dialog that takes it apart, and the taxes. */
export function TaxesAndFees(sums: DeliveryFeeSums) {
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
  const total = net + sums.serviceFeeCents + sums.smallCartFeeCents + sums.geographicalFeeCents;
  return (
    <>
      {hasFurtherFees(sums) ? null : (
        <AmountLine
          label={formatMessage({ id: 'deliveryFee' })}
          amount={net}
          testID="delivery-fee-amount"
        />
      )}
      <TotalsRow>
        <TotalLabelContainer flexShrink={1}>
          <TotalLabel>{formatMessage({ id: 'deliveryFees' })}</TotalLabel>
          <IconButton
            iconName="info"
            aria-label={formatMessage({ id: 'taxesAndFeesButtonAriaLabel' })}
            onPress={() => setIsModalOpen(true)}
          />
        </TotalLabelContainer>
        <Total>
          <Currency amount={total} textProps={{ fontSize: 'md' }} />
        </Total>
      </TotalsRow>
      <TaxesRow taxCents={sums.taxCents} />
      <DeliveryFeesModal
        {...toFeesOfModal(sums)}
        open={isModalOpen}
        onClose={() => setIsModalOpen(false)}
      />
    </>
  );
}
