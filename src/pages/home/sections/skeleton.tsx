import { memo } from 'react';

import { Box, Center, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

import { CTAButtons } from '../hero/call-to-action';

/**
 * The shape of what the page opens with, which fills the screen. The buttons are there already, in
 * their places: nobody who is hungry has to wait for a picture.
 */
export const HomePageSkeleton = memo(function HomePageSkeleton() {
  return (
    <VStack flex={1} bg="token.background-hero-light" testID="home-skeleton">
      <Center flex={1} px="$4" gap="$6">
        <Skeleton width="$48" height="$48" borderRadius="full" />
        <Skeleton.Text lines={1} width="60%" />
      </Center>
      <Box p="$4">
        <CTAButtons />
      </Box>
    </VStack>
  );
});
