import type { ReactNode } from 'react';

import type { OrderFragment } from '@/generated/graphql-gateway';
import { Box, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header, Span, Text } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { useFormatMoney } from '@/state/ui/money';
import { platform } from '@/utils/environment';

import { useActiveTieredDeliveryFees } from '../delivery-fees/active-tier';

const GREEN = primitive.zu.$crunchyGreen;

/** A bar that is filled by a share, from 0 to 100. */
const ProgressBar = ({ percentage }: { percentage: number }) => (
  <Box width="full" height="10px" my="$2" borderRadius={5} bg="blackOpacity.10" overflow="hidden">
    <Box width={`${percentage}%`} height="full" borderRadius={5} bg={GREEN} />
  </Box>
);

const Block = VStack.withConfig({
  testID: 'free-delivery-progress',
  alignItems: 'center',
  pt: '$4',
  borderTopWidth: 1,
  borderColor: 'token.border-color-default',
});

interface ProgressProps {
  isLoading: boolean;
  isFreeDelivery: boolean;
  /** From 0 to 100. */
  freeDeliveryPercentageComplete: number;
  titleLabel: string;
  freeDeliveryInProgressLabel: ReactNode;
}

export function FreeDeliveryProgress({
  isLoading,
  isFreeDelivery,
  freeDeliveryPercentageComplete,
  titleLabel,
  freeDeliveryInProgressLabel,
}: ProgressProps) {
  if (isLoading) {
    return (
      <Block>
        <Skeleton height="20px" width="80%" />
        <Skeleton height="10px" width="full" my="$2" />
        <Skeleton height="16px" width="80%" />
      </Block>
    );
  }
  return (
    <Block>
      <Header variant="headerThree" mb="$0" textAlign="center" color={GREEN}>
        {titleLabel}
      </Header>
      {isFreeDelivery ? null : (
        <>
          <ProgressBar percentage={freeDeliveryPercentageComplete} />
          <Text variant="copyTwo" textAlign="center">
            {freeDeliveryInProgressLabel}
          </Text>
        </>
      )}
    </Block>
  );
}

interface Props {
  serverOrder: OrderFragment | null | undefined;
  isLoading: boolean;
}

/** How much is missing until the delivery costs nothing. */
export function FreeDeliveryProgressContainer({ serverOrder, isLoading }: Props) {
  const formatMessage = useFormatMessage();
  const { formatCurrencyForLocale } = useFormatMoney();
  const subTotalCents = serverOrder?.cart.subTotalCents ?? 0;
  const { freeDeliveryThreshold } = useActiveTieredDeliveryFees({
    subTotalCents,
    platform: platform(),
  });
  if (freeDeliveryThreshold === 0) return null;
  const missing = formatCurrencyForLocale(freeDeliveryThreshold - subTotalCents);
  return (
    <FreeDeliveryProgress
      isLoading={isLoading}
      isFreeDelivery={subTotalCents >= freeDeliveryThreshold}
      freeDeliveryPercentageComplete={Math.min(subTotalCents / freeDeliveryThreshold, 1) * 100}
      titleLabel={formatMessage(
        { id: 'freeDeliveryOverAmount' },
        { amount: formatCurrencyForLocale(freeDeliveryThreshold) },
      )}
      freeDeliveryInProgressLabel={formatMessage(
        { id: 'youreXAwayFromFreeDelivery' },
        { amount: <Span bold>{missing}</Span> },
      )}
    />
  );
}
