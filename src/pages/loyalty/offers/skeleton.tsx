import { Box, HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';
import { primitive } from '@/ruv/themes/zu/primitives';
import { WEB_SMALL_MAX_WIDTH } from '@/utils/constants';

const Row = HStack.withConfig({
  alignItems: 'center',
  gap: '$3',
  p: '$3',
  borderWidth: 1,
  borderColor: primitive.$blackOpacity10,
  borderRadius: 'xl',
  bg: 'white',
});

export const LoyaltySkeletonHeader = () => (
  <Row height="64px">
    <Skeleton width="32px" height="32px" borderRadius="full" />
    <Skeleton width="160px" height="16px" borderRadius="md" />
  </Row>
);

const LoyaltySkeleOfferCard = () => (
  <Row height="123px" p="$0" pr="$3" overflow="hidden">
    <Skeleton width="121px" height="full" />
    <VStack flex={1} gap="$2">
      <Skeleton height="16px" borderRadius="md" />
      <Skeleton width="196px" height="12px" borderRadius="md" />
      <Skeleton width="85px" height="12px" borderRadius="md" />
    </VStack>
  </Row>
);

const CARDS = ['1', '2', '3', '4', '5', '6', '7'];

/** The coming list. */
export const LoyaltyOffersSkeletonLoader = () => (
  <Box flex={1} overflow="hidden" alignItems="center">
    <VStack
      testID="offers-skeleton"
      width="full"
      maxWidth={`${WEB_SMALL_MAX_WIDTH}px`}
      p="$4"
      gap="$3"
    >
      <LoyaltySkeletonHeader />
      {CARDS.map((key) => (
        <LoyaltySkeleOfferCard key={key} />
      ))}
    </VStack>
  </Box>
);
