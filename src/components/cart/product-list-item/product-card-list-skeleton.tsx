import { ProductSkeleton } from '@/components/product/product-row/product-skeleton';
import { HStack, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

const Bar = Skeleton.withConfig({ height: '16px', borderRadius: 'full' });

/** A card with a title, a button and products, while they load. */
export const ProductCardListSkeleton = ({ hasFooter = false }: { hasFooter?: boolean }) => (
  <VStack width="full" gap="$4" p="$4">
    <HStack alignItems="center" justifyContent="space-between">
      <Bar width="50%" />
      <Skeleton width="80px" height="32px" borderRadius="full" />
    </HStack>
    <ProductSkeleton />
    {hasFooter ? (
      <VStack gap="$2">
        <Bar width="33%" />
        <Bar width="25%" />
      </VStack>
    ) : null}
  </VStack>
);
