import { useEffect, useRef, useState, type ReactNode } from 'react';
import Animated, { FlipInYLeft } from 'react-native-reanimated';

import { Picture } from '@/components/picture';
import type { ImageReference } from '@/remote/build-image-url';
import { Box } from '@/ruv/components/box';
import { Pressable } from '@/ruv/components/pressable';
import { Skeleton } from '@/ruv/components/skeleton';
import { logButtonClick } from '@/state/amplitude/clicks';
import { parseStringifiedJSON } from '@/utils/parse-stringified-json';

import {
  PRODUCT_CARD_PADDING,
  PRODUCT_CARD_WIDTH,
  ProductCardBadge,
  ProductCardBadgeLeft,
  ProductCardContainer,
  ProductCardContent,
  ProductCardFooter,
  ProductCardImageContainer,
  ProductCardName,
  ProductNameContainer,
  useProductCardHeight,
} from './card-pieces';
import { PriceAndCalories } from './price-and-calories';
import { ProductCardReverse, type ProductCardOption } from './product-card-reverse';

/** How long a card waits on its back for a choice. */
export const FLIP_TO_DEFAULT_TIME_MS = 8000;
const FALLBACK_IMAGE_SIZE = 55;

export interface ProductCardProduct {
  name?: string;
  /** A content image reference as JSON text. */
  image?: string;
  /** Draws what stands in for a missing picture. */
  fallbackImage?: (width: number, height: number) => ReactNode;
  loading?: boolean;
  /** Cents. */
  price?: number;
  calories?: string;
  showPriceUpcharge?: boolean;
}

export interface ProductCardProps {
  productProps: ProductCardProduct;
  /** A text, or something drawn, in the upper right corner. */
  badgeContent?: ReactNode;
  badgeContentLeft?: ReactNode;
  isSelected?: boolean;
  /** Off for pictures that fill the card's upper part. */
  imgObjectFitContain?: boolean;
  onProductPress?: () => void;
  /** With options and `onOptionPress` a tap turns the card, which asks for one of them. */
  isFlippable?: boolean;
  options?: readonly ProductCardOption[];
  onOptionPress?: (value: string) => void;
  selectedOption?: string | { _key: string };
  accessibilityRole?: 'button' | 'radio';
  /** Read in place of what is on the card. */
  accessibilityLabel?: string;
  accessibilitySelected?: boolean;
}

function CornerBadge({ content, isLeft }: { content: ReactNode; isLeft?: boolean }) {
  if (!content) return null;
  if (typeof content === 'string') {
    const Badge = isLeft ? ProductCardBadgeLeft : ProductCardBadge;
    return <Badge>{content}</Badge>;
  }
  const side = isLeft ? { left: '$1' as const } : { right: '$1' as const };
  return (
    <Box position="absolute" top="$1" zIndex={1} {...side}>
      {content}
    </Box>
  );
}

function CardPicture({
  product: { image, fallbackImage },
  isWhole,
}: {
  product: ProductCardProduct;
  isWhole: boolean;
}) {
  if (!image && !fallbackImage) return null;
  return (
    <ProductCardContent>
      <ProductCardImageContainer>
        {image ? (
          <Picture
            // The name below says the same.
            importantForAccessibility="no"
            image={parseStringifiedJSON<ImageReference>({ value: image })}
            objectFitContain={isWhole}
            width="full"
            height="full"
          />
        ) : (
          fallbackImage?.(FALLBACK_IMAGE_SIZE, FALLBACK_IMAGE_SIZE)
        )}
      </ProductCardImageContainer>
    </ProductCardContent>
  );
}

/** One product to choose or to change. All of the card can be tapped. */
export function ProductCard({
  productProps,
  badgeContent,
  badgeContentLeft,
  isSelected = false,
  imgObjectFitContain = true,
  onProductPress,
  isFlippable = true,
  options = [],
  onOptionPress,
  selectedOption,
  accessibilityRole = 'button',
  accessibilityLabel,
  accessibilitySelected = false,
}: ProductCardProps) {
  const minHeight = useProductCardHeight();
  const frontHeight = useRef(minHeight);
  const [reverseHeight, setReverseHeight] = useState<number>();
  const [hasFlipped, setHasFlipped] = useState(false);
  const isFlipped = reverseHeight !== undefined;

  useEffect(() => {
    if (!isFlipped) return undefined;
    const timer = setTimeout(() => setReverseHeight(undefined), FLIP_TO_DEFAULT_TIME_MS);
    return () => clearTimeout(timer);
  }, [isFlipped]);

  const { loading = false, price, calories, showPriceUpcharge } = productProps;
  const name = productProps.name?.trim() ?? '';
  if (!name && !loading) return null;

  if (isFlipped && onOptionPress) {
    return (
      <ProductCardReverse
        isSelected={isSelected}
        height={reverseHeight}
        options={options}
        selection={
          typeof selectedOption === 'object' ? selectedOption._key : (selectedOption ?? '')
        }
        onOptionPress={(value) => {
          onOptionPress(value);
          setReverseHeight(undefined);
        }}
      />
    );
  }

  const canFlip = isFlippable && options.length > 0 && onOptionPress !== undefined;
  const handlePress = () => {
    if (!canFlip) {
      onProductPress?.();
      return;
    }
    logButtonClick({ attributes: { component: 'Product Card Flip', name } });
    setHasFlipped(true);
    setReverseHeight(frontHeight.current);
  };
  return (
    <Pressable
      width={PRODUCT_CARD_WIDTH}
      minHeight={`${minHeight}px`}
      p={PRODUCT_CARD_PADDING}
      role={accessibilityRole}
      aria-label={accessibilityLabel}
      aria-checked={accessibilityRole === 'radio' ? accessibilitySelected : undefined}
      onLayout={({ nativeEvent }) => {
        frontHeight.current = nativeEvent.layout.height;
      }}
      onPress={handlePress}
    >
      <Animated.View entering={hasFlipped ? FlipInYLeft : undefined} style={{ flexGrow: 1 }}>
        <ProductCardContainer isSelected={isSelected}>
          <CornerBadge content={badgeContentLeft} isLeft />
          <CornerBadge content={badgeContent} />
          <CardPicture product={productProps} isWhole={imgObjectFitContain} />
          <ProductNameContainer>
            {name ? <ProductCardName>{name}</ProductCardName> : <Skeleton.Text lines={1} />}
          </ProductNameContainer>
          <ProductCardFooter>
            <PriceAndCalories
              price={price}
              calories={calories}
              showPriceUpcharge={showPriceUpcharge}
            />
          </ProductCardFooter>
        </ProductCardContainer>
      </Animated.View>
    </Pressable>
  );
}
