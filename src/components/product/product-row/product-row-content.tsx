import type { ReactNode } from 'react';

import { VisuallyHidden } from '@/components/common/visually-hidden';
import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Box, Stack, VStack, type BoxProps } from '@/ruv/components/box';
import { Text, type TextProps } from '@/ruv/components/text';
import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import { ProductSkeleton } from './product-skeleton';

/** Sides of the square picture, in px. */
const IMAGE_SIZES = { small: 55, medium: 60, large: 70, extraLarge: 80 } as const;
const FALLBACK_IMAGE_SIZE = 55;

export interface RowProduct {
  name?: string;
  description?: string;
  /** A content image reference as JSON text. */
  image?: string;
  /** Draws what stands in for a missing picture. */
  fallbackImage?: (width: number, height: number) => ReactNode;
  imageSize?: keyof typeof IMAGE_SIZES;
  /** How many of it, over the picture. */
  quantity?: number;
  quantityBadgeStyle?: BoxProps;
  quantityBadgeTextStyle?: TextProps;
  loading?: boolean;
  /** A card has the picture above the words. */
  displayMode?: 'list' | 'card';
}

const QuantityBadge = Box.withConfig({
  position: 'absolute',
  top: '-3px',
  left: '-3px',
  minWidth: '24px',
  px: '$1',
  py: '2px',
  alignItems: 'center',
  borderRadius: 'full',
  bg: primitive.zu.$dodBrown,
});

function Quantity({ quantity, quantityBadgeStyle, quantityBadgeTextStyle }: RowProduct) {
  const formatMessage = useFormatMessage();
  if (!quantity) return null;
  return (
    <>
      <QuantityBadge {...quantityBadgeStyle}>
        <Text variant="copyTwo" bold color="white" aria-hidden {...quantityBadgeTextStyle}>
          {`${quantity}x`}
        </Text>
      </QuantityBadge>
      <VisuallyHidden accessibilityLabel={formatMessage({ id: 'xItems' }, { xItems: quantity })} />
    </>
  );
}

function ProductPicture(product: RowProduct) {
  const { image, fallbackImage, imageSize = 'medium' } = product;
  if (!image && !fallbackImage) return null;
  const side = `${IMAGE_SIZES[imageSize]}px` as const;
  return (
    <Box width={side} height={side} testID="product-image">
      {image ? (
        <Picture
          // The name beside it says the same.
          importantForAccessibility="no"
          image={parseStringifiedJSON<ImageReference>({ value: image })}
          objectFitContain
          width={side}
          height={side}
        />
      ) : (
        fallbackImage?.(FALLBACK_IMAGE_SIZE, FALLBACK_IMAGE_SIZE)
      )}
      <Quantity {...product} />
    </Box>
  );
}

interface Props {
  product: RowProduct;
  nameProps?: TextProps;
  /** Above the name. */
  note?: ReactNode;
  /** A product with selections always has them beside its picture. */
  hasSelections?: boolean;
  /** What the list says of its products: prices, selections. */
  children?: ReactNode;
}

/** A product in a list: its picture, its name, and what the list has to say of it. */
export function ProductRowContent({
  product,
  nameProps,
  note,
  hasSelections = false,
  children,
}: Props) {
  const { name, description, loading = false, displayMode = 'list' } = product;
  if (loading) return <ProductSkeleton />;
  if (!name) return null;
  const isRow = displayMode === 'list' || hasSelections;
  return (
    <Stack
      testID="product"
      direction={isRow ? 'row' : 'column'}
      alignItems="center"
      flexShrink={1}
      gap="$3"
    >
      <ProductPicture {...product} />
      <VStack flexShrink={1} justifyContent="center">
        {note}
        <Text testID="product-name" numberOfLines={2} mb="$0" {...nameProps}>
          {name}
        </Text>
        {description ? <Text variant="copyTwo">{description}</Text> : null}
        {children}
      </VStack>
    </Stack>
  );
}
