import { memo } from 'react';

import { VStack, type BoxProps } from '../box';
import { Skeleton } from '../skeleton';

const Card = VStack.withConfig({
  borderWidth: '1',
  borderColor: 'coolGray.200',
  borderRadius: 'lg',
  overflow: 'hidden',
  bg: 'token.background-pattern',
  mr: '$4',
  gap: 4,
});

/** Stands for a card of the carousel while it loads. */
export const CarouselSkeletonItem = memo(function CarouselSkeletonItem(props: BoxProps) {
  return (
    <Card {...props}>
      <Skeleton height="$24" />
      <Skeleton.Text height="$20" px="$4" />
    </Card>
  );
});
