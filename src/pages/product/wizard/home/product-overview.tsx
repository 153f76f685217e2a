import { StyleSheet } from 'react-native';

import { useScrollResetOnMount } from '@/components/common/scroll-hooks';
import { FullWidthAutoHeightImage, Picture } from '@/components/picture';
import { DeliveryFeesStripe } from '@/components/product/delivery-fees-stripe/delivery-fees-stripe';
import { toImageSource } from '@/pages/menu/tiles/tile-takeover';
import { Box, VStack } from '@/ruv/components/box';
import { Header } from '@/ruv/components/text';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useAppTakeoverPdp } from '@/state/app-takeover';

import { CurvedBackground } from '../../skeleton';
import { useProductWizardContext } from '../context';
import { useProductWizardFlow } from '../flow/use-product-wizard-flow';
import { ProductPriceCalories } from '../price-and-calories/product-price-calories';
import { ProductWizardStep } from '../steps';

const PICTURE_HEIGHT = { base: 300, md: 350 };
/** The picture stands with its lower part on the page's white. */
const CURVE_SHARE = 0.6;

const ProductOverviewContainer = Box.withConfig({ width: 'full' });
const ProductImage = Picture.withConfig({
  width: 'full',
  height: { base: `${PICTURE_HEIGHT.base}px`, md: `${PICTURE_HEIGHT.md}px` },
  objectFitContain: true,
  priority: 'high',
});
const ProductInformationContainer = VStack.withConfig({
  width: 'full',
  alignItems: 'center',
  px: '$4',
  pb: '$4',
  gap: '$2',
});
const ProductTitle = Header.withConfig({ variant: 'headerTwo', textAlign: 'center', mb: '$0' });

/** What a campaign puts behind the picture, else the brand's arch. */
function Backdrop() {
  const { id } = useProductWizardFlow();
  const { isTakeoverActive, overviewTopImage, overviewBottomImage, overviewBottomImageOffset } =
    useAppTakeoverPdp(id);
  const isMobile = useIsMobileBreakpoint();
  if (!isTakeoverActive) {
    const height = PICTURE_HEIGHT[isMobile ? 'base' : 'md'] * CURVE_SHARE;
    return (
      <Box style={StyleSheet.absoluteFill}>
        <CurvedBackground height={height} backgroundColor={primitive.zu.$mayoEggWhite} />
      </Box>
    );
  }
  const [top, bottom] = [toImageSource(overviewTopImage), toImageSource(overviewBottomImage)];
  return (
    <Box style={StyleSheet.absoluteFill}>
      {bottom ? (
        <FullWidthAutoHeightImage
          source={bottom}
          style={{ position: 'absolute', top: overviewBottomImageOffset }}
        />
      ) : null}
      {top ? (
        <FullWidthAutoHeightImage source={top} style={{ position: 'absolute', top: 0 }} />
      ) : null}
    </Box>
  );
}

function ProductPicture() {
  const { selectedProductImage } = useProductWizardContext();
  return (
    <>
      <Backdrop />
      <ProductImage
        image={selectedProductImage}
        alt={selectedProductImage.locale?.imageDescription ?? ''}
      />
    </>
  );
}

/** What the guest is about to have, and what it costs. */
export function ProductOverview({ productTitle }: { productTitle?: string }) {
  useScrollResetOnMount();
  const { id, currentFlowStep } = useProductWizardFlow();
  const { fontFamily } = useAppTakeoverPdp(id);
  return (
    <ProductOverviewContainer>
      {productTitle ? (
        <ProductTitle py="$3" style={fontFamily ? { fontFamily } : undefined}>
          {productTitle}
        </ProductTitle>
      ) : (
        <ProductPicture />
      )}
      <ProductInformationContainer>
        <ProductPriceCalories />
        {currentFlowStep.step === ProductWizardStep.ProductHome ? <DeliveryFeesStripe /> : null}
      </ProductInformationContainer>
    </ProductOverviewContainer>
  );
}
