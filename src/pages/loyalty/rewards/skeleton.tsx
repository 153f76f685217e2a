import { Box, HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

import { REWARD_CARD } from './reward-card';

const ROWS = ['1', '2', '3', '4'];
const CARDS = ['1', '2', '3'];

/** The coming categories. */
export const LoyaltyRewardsSkeletonLoader = () => (
  <Box testID="rewards-skeleton" flex={1} overflow="hidden">
    {ROWS.map((row) => (
      <VStack key={row} py="$3" gap="$2" px="$4">
        <Skeleton width="72px" height="28px" borderRadius="md" />
        <HStack gap="$2">
          {CARDS.map((card) => (
            <Skeleton key={card} {...REWARD_CARD} borderRadius="xl" />
          ))}
        </HStack>
      </VStack>
    ))}
  </Box>
);
