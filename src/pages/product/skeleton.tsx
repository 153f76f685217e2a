import { useWindowDimensions } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { Box, HStack, ScrollView, VStack } from '@/ruv/components/box';
import { IconButton } from '@/ruv/components/icon-button';
import { Skeleton } from '@/ruv/components/skeleton';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { NAV_HEIGHT, primitive } from '@/ruv/themes/zu/primitives';
import {
  PRODUCT_CARD_PADDING,
  PRODUCT_CARD_WIDTH,
  ProductCardContainer,
  useProductCardHeight,
} from '@/components/product/product-card/card-pieces';
import { useFormatMessage } from '@/state/intl/format-message';
import { MenuObjectTypes } from '@/state/menu/menu-object-types';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

/** The backdrop of a product's picture, which ends in a shallow arch. */
export function CurvedBackground({
  height,
  backgroundColor,
  curveColor = primitive.$white,
}: {
  height: number;
  backgroundColor: string;
  curveColor?: string;
}) {
  const { width } = useWindowDimensions();
  const peak = height * 0.7;
  const curve = `C ${width * 0.8} ${peak}, ${width * 0.2} ${peak}, 0 ${height}`;
  return (
    <Svg width={width} height={height} style={{ backgroundColor }}>
      <Path d={`M 0 ${height} L ${width} ${height} ${curve} Z`} fill={curveColor} />
    </Svg>
  );
}

const Bar = Skeleton.withConfig({ height: '12px', borderRadius: 'full' });
const Title = Bar.withConfig({ width: '33%', height: '20px' });
const Picture = Skeleton.withConfig({ borderRadius: 'lg' });

/** Stands where the parts of a meal will. */
export const ProductSkeletonListItem = () => (
  <VStack px="$4">
    <Title />
    {[0, 1, 2].map((row) => (
      <HStack
        key={row}
        height="90px"
        alignItems="center"
        gap="$4"
        borderBottomWidth={1}
        borderColor="token.border-color-default"
      >
        <Picture width="70px" height="60px" />
        <VStack flex={1} gap="$2">
          <Bar width="full" />
          <Bar width="33%" />
        </VStack>
      </HStack>
    ))}
  </VStack>
);

/** Stands where there will be cards to choose from. */
export function ProductSkeletonCard() {
  const height = useProductCardHeight();
  const isMobile = useIsMobileBreakpoint();
  return (
    <VStack gap="$3">
      <Title mx="$4" />
      <HStack px="$3" bg={isMobile ? primitive.$blackOpacity4 : 'transparent'}>
        {[0, 1, 2].map((card) => (
          <Box
            key={card}
            width={PRODUCT_CARD_WIDTH}
            height={`${height}px`}
            p={PRODUCT_CARD_PADDING}
          >
            <ProductCardContainer>
              <Picture flex={1} m="$2" />
              <VStack height="50px" alignItems="center" gap="$2" px="$2">
                <Bar width="50%" />
                <Bar width="full" />
              </VStack>
            </ProductCardContainer>
          </Box>
        ))}
      </HStack>
    </VStack>
  );
}

function SkeletonHeader() {
  const formatMessage = useFormatMessage();
  return (
    <HStack
      height={`${NAV_HEIGHT.MOBILE}px`}
      alignItems="center"
      pl="$4"
      pr="$1"
      gap="$4"
      bg={primitive.$blackOpacity4}
    >
      <Box flex={1}>
        <Bar width={{ base: 'full', md: '33%' }} height="20px" />
      </Box>
      <IconButton
        iconName="cancel"
        width={12}
        height={12}
        aria-label={formatMessage({ id: 'close' })}
        onPress={goBackOrHome}
      />
    </HStack>
  );
}

/** A product's page while the menu loads. */
export function MenuProductSkeleton({ type }: { type: string }) {
  const isMobile = useIsMobileBreakpoint();
  return (
    <VStack flex={1} bg="white" testID="menu-product-skeleton">
      <SkeletonHeader />
      <ScrollView flex={1}>
        <Box height={isMobile ? '400px' : '200px'}>
          <CurvedBackground
            height={isMobile ? 200 : 170}
            backgroundColor={primitive.$blackOpacity4}
          />
        </Box>
        {type === MenuObjectTypes.COMBO ? <ProductSkeletonListItem /> : <ProductSkeletonCard />}
        <VStack p="$4" gap="$3">
          <Bar width="33%" />
          {[0, 1, 2, 3, 4].map((line) => (
            <Bar key={line} width="full" />
          ))}
        </VStack>
      </ScrollView>
      <HStack
        height="90px"
        px="$4"
        alignItems="center"
        justifyContent="center"
        borderTopWidth={1}
        borderColor="token.border-color-default"
      >
        <HStack
          width={{ base: 'full', md: '20%' }}
          height="45px"
          alignItems="center"
          justifyContent="center"
          borderWidth={1}
          borderRadius="full"
          borderColor="token.border-color-default"
        >
          <Bar width="50%" />
        </HStack>
      </HStack>
    </VStack>
  );
}
