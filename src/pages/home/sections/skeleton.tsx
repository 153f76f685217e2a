import { memo } from 'react';
import { ScrollView } from 'react-native';

import { LayoutContainer } from '@/components/layout-container';
import { ButtonContainer, HorizontalPosition, Section } from '@/components/marketing/tile-frame';
import { Box, Center, VStack } from '@/ruv/components/box';
import { Skeleton } from '@/ruv/components/skeleton';

const Pill = Skeleton.withConfig({
  width: 'full',
  height: '50px',
  borderRadius: 'full',
  startColor: 'token.background-skeleton-loader-cta-start',
  endColor: 'token.background-skeleton-loader-cta-end',
});

/** As high as the hero, with its buttons in their places. */
export const HeroSkeleton = ({ height }: { height: number }) => (
  <VStack height={`${height}px`} bg="token.background-hero-light">
    <Center flex={1} px="$4" gap="$6">
      <Skeleton width="$48" height="$48" borderRadius="full" />
      <Skeleton.Text lines={1} width="60%" />
    </Center>
    <VStack p="$4" gap="$2">
      <Pill />
      <Pill />
    </VStack>
  </VStack>
);

const TileSkeleton = () => (
  <Box width="full" bg="token.background-pattern" borderRadius={16} overflow="hidden">
    <Skeleton height="$24" />
    <Box p="$4">
      <Skeleton.Text lines={2} />
      <ButtonContainer mt="30px" buttonPosition={HorizontalPosition.RIGHT}>
        <Skeleton width="135px" height="30px" borderRadius="full" />
      </ButtonContainer>
    </Box>
  </Box>
);

export const MarketingTileSkeleton = () => (
  <LayoutContainer>
    <VStack gap="$4" py="$4">
      <Section>
        <TileSkeleton />
      </Section>
      <Section>
        <TileSkeleton />
      </Section>
    </VStack>
  </LayoutContainer>
);

/** The shape of the page to come. */
export const HomePageSkeleton = memo(function HomePageSkeleton({ height }: { height: number }) {
  return (
    <ScrollView showsVerticalScrollIndicator={false}>
      <HeroSkeleton height={height} />
      <MarketingTileSkeleton />
    </ScrollView>
  );
});
