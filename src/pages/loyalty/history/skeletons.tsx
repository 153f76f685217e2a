import { Box, HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

import { HistoryColumn } from './column';
import { TableCard } from './table';

const ROWS = ['1', '2', '3', '4'];
const CELLS = ['date', 'points', 'amount'];

const CellsSkeleton = ({ height }: { height: '16px' | '40px' }) => (
  <HStack px="$4" py="$3" gap="$6">
    {CELLS.map((cell) => (
      <Skeleton key={cell} flex={1} height={height} borderRadius="md" />
    ))}
  </HStack>
);

/** A month that is still on its way. */
export const LoyaltyTransactionCardSkeleton = () => (
  <TableCard>
    <CellsSkeleton height="16px" />
    {ROWS.map((row) => (
      <Box key={row} borderTopWidth={1} borderColor="token.border-color-default">
        <CellsSkeleton height="40px" />
      </Box>
    ))}
  </TableCard>
);

export const LoyaltyHistorySkeletonLoader = () => (
  <HistoryColumn testID="history-skeleton">
    <Skeleton height="300px" borderRadius="xl" />
    <VStack alignItems="center" gap="$2" mt="$6">
      <Skeleton width="60%" height="28px" borderRadius="md" />
      <Skeleton width="80%" height="16px" borderRadius="md" />
    </VStack>
    <LoyaltyTransactionCardSkeleton />
  </HistoryColumn>
);

export const HistorySkeleton = () => (
  <HistoryColumn testID="history-skeleton">
    <Skeleton.Text lines={2} />
    <LoyaltyTransactionCardSkeleton />
  </HistoryColumn>
);
