import { HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

const Bar = Skeleton.withConfig({ height: '12px', borderRadius: 'full' });

/** A picture beside two lines. */
export const ProductSkeleton = () => (
  <HStack flexGrow={1} alignItems="center" gap="$3">
    <Skeleton width="60px" height="60px" borderRadius="lg" />
    <VStack flex={1} gap="$3">
      <Bar width="full" />
      <HStack gap="$2">
        <Bar flex={3} />
        <Bar flex={1} />
      </HStack>
    </VStack>
  </HStack>
);
