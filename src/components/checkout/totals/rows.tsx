import { Box, HStack, type BoxProps } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';

/** What the lines of every bill are made of. */

export const TotalsRow = HStack.withConfig({
  width: 'full',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '$2',
  // As high as its text, also while a grey bar stands in its place.
  minHeight: '24px',
});

interface LabelState {
  /** It costs nothing, which the guest is to notice. */
  isFreeDelivery?: boolean;
}

export const TotalLabel = Text.withConfig<LabelState>(({ isFreeDelivery }) => ({
  flexShrink: 1,
  fontSize: 'md',
  ...(isFreeDelivery ? { bold: true, color: primitive.zu.$alertRed } : undefined),
}));
export const GrandTotalLabel = TotalLabel.withConfig({ bold: true });
export const DonationLabel = TotalLabel.withConfig({});

/** Holds an amount. */
export const Total = Box.withConfig({ tabIndex: 0, flexShrink: 0 });

/** A label with a button behind it. */
export const TotalLabelContainer = HStack.withConfig({ alignItems: 'center', gap: '$1' });

/** Stands where an amount will be once the order has its price. */
export const CurrencyLineSkeleton = (row: BoxProps) => (
  <TotalsRow {...row}>
    <Skeleton testID="currency-line-skeleton" width="full" height="15px" borderRadius="md" />
  </TotalsRow>
);
