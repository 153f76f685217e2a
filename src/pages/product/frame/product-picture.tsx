import { StyleSheet } from 'react-native';

import { FullWidthAutoHeightImage, Picture } from '@/components/picture';
import { toImageSource } from '@/pages/menu/tiles/tile-takeover';
import type { ImageReference } from '@/remote/build-image-url';
import { Box } from '@/ruv/components/box';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';
import { primitive } from '@/ruv/themes/zu/primitives';

import { CurvedBackground } from '../skeleton';

import { useProductTakeover } from './use-product-takeover';

const PICTURE_HEIGHT = { base: 300, md: 350 };
/** The picture stands with its lower part on the page's white. */
const CURVE_SHARE = 0.6;

const ProductImage = Picture.withConfig({
  width: 'full',
  height: { base: `${PICTURE_HEIGHT.base}px`, md: `${PICTURE_HEIGHT.md}px` },
  objectFitContain: true,
  priority: 'high',
});

/** What a campaign puts behind the picture, else the brand's arch. */
function Backdrop() {
  const { isTakeoverActive, overviewTopImage, overviewBottomImage, overviewBottomImageOffset } =
    useProductTakeover();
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

interface Props {
  image?: ImageReference | null;
  /** What can be seen in it. */
  description?: string | null;
}

/** What the guest is about to have. */
export const ProductPicture = ({ image, description }: Props) => (
  <>
    <Backdrop />
    <ProductImage image={image} alt={description ?? ''} />
  </>
);
