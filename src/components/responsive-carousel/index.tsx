import { memo, useEffect, useRef, useState, type ReactNode } from 'react';

import { Box, Center, HStack, VStack, type BoxProps } from '@/ruv/components/box';
import { getSlots, type SlotsProps } from '@/ruv/components/carousel/slots';
import { SnapCarousel, type SnapCarouselHandle } from '@/ruv/components/carousel/snap-carousel';
import { Icon } from '@/ruv/components/icon';
import { LinkBase } from '@/ruv/components/link-base';
import { Skeleton } from '@/ruv/components/skeleton';
import { Header } from '@/ruv/components/text';
import { hiddenAccessibilityPlatformProps } from '@/ruv/hidden-accessibility-props';
import { useIsMobileBreakpoint } from '@/ruv/hooks/use-breakpoints';

/** Widths of cards, in px. */
export enum ItemWidth {
  MARKETING_CAROUSEL_ITEM_MOBILE = 253,
  MARKETING_CAROUSEL_ITEM_WEB = 276,
  VERTICAL_CAROUSEL_ITEM_MOBILE = 150,
  VERTICAL_CAROUSEL_ITEM_DESKTOP = 180,
  VERTICAL_CAROUSEL_ITEM_DESKTOP_LARGE = 227,
  MENU_SECTION_CAROUSEL_ITEM_DESKTOP = 143,
}

export enum Sizes {
  SPACER = 8,
  CARDS_PER_SLIDE_TABLET = 3,
  CARDS_PER_SLIDE_DESKTOP = 4,
}

const SkeletonCard = VStack.withConfig({
  borderWidth: '1',
  borderColor: 'coolGray.200',
  borderRadius: 'md',
  overflow: 'hidden',
  bg: 'white',
  width: '$48',
  gap: 8,
});

export const ResponsiveCarouselSkeletonItem = memo(function ResponsiveCarouselSkeletonItem(
  props: BoxProps,
) {
  return (
    <SkeletonCard {...props}>
      <Skeleton height="32" />
      <Skeleton.Text height="20" px="4" />
    </SkeletonCard>
  );
});

export interface ResponsiveCarouselProps<Item> extends SlotsProps<Item> {
  itemWidth?: number;
  bgColor?: string;
  centerCards?: boolean;
  loop?: boolean;
  inactiveSlideOpacity?: number;
  inactiveSlideScale?: number;
  /** The slide that should be in front. */
  activeItemIndex?: number;
  /** Told which slide has come to the front. */
  snapOnItem?: (index: number) => void;
}

const DEFAULT_ITEM_WIDTH = 150;

export function ResponsiveCarousel<Item>({
  data,
  renderItem,
  keyExtractor,
  isLoading,
  itemWidth = DEFAULT_ITEM_WIDTH,
  bgColor = Styles.color.white,
  centerCards = false,
  loop = true,
  inactiveSlideOpacity = 0.7,
  inactiveSlideScale = 0.9,
  activeItemIndex,
  snapOnItem,
}: ResponsiveCarouselProps<Item>) {
  const [sliderWidth, setSliderWidth] = useState(1);
  const strip = useRef<SnapCarouselHandle>(null);
  const previousIndex = useRef(activeItemIndex ?? 0);
  const isMobile = useIsMobileBreakpoint();
  const count = data?.length ?? 0;

  useEffect(() => {
    if (!isMobile) strip.current?.snapToItem(0);
  }, [data, isMobile]);

  useEffect(() => {
    if (typeof activeItemIndex !== 'number') return;
    const wrapsAround =
      loop && count > 2 && previousIndex.current === count - 1 && activeItemIndex === 0;
    if (wrapsAround) strip.current?.snapToNext();
    else strip.current?.snapToItem(activeItemIndex);
    previousIndex.current = activeItemIndex;
  }, [activeItemIndex, centerCards, count, loop]);

  return (
    <Center
      width="full"
      maxWidth="1050px"
      onLayout={({ nativeEvent }) => setSliderWidth(nativeEvent.layout.width)}
    >
      <SnapCarousel
        ref={strip}
        {...getSlots({ data, renderItem, keyExtractor, isLoading }, ResponsiveCarouselSkeletonItem)}
        itemWidth={itemWidth || DEFAULT_ITEM_WIDTH}
        sliderWidth={sliderWidth}
        activeSlideAlignment={centerCards ? 'center' : 'start'}
        inactiveSlideOpacity={inactiveSlideOpacity}
        inactiveSlideScale={inactiveSlideScale}
        loop={loop}
        contentContainerCustomStyle={{ backgroundColor: bgColor, padding: 16 }}
        slideStyle={{ justifyContent: 'center' }}
        onSnapToItem={snapOnItem}
      />
    </Center>
  );
}
export default ResponsiveCarousel;

interface ResponsiveCarouselWrapperProps extends BoxProps {
  header: string;
  linkText?: string;
  linkPath?: string;
  linkAccessibilityLabel?: string;
  children?: ReactNode;
}

/** A section of a page around a carousel. */
export function ResponsiveCarouselWrapper({
  header,
  linkText,
  linkPath,
  linkAccessibilityLabel,
  children,
  ...section
}: ResponsiveCarouselWrapperProps) {
  const [linkWidth, setLinkWidth] = useState(0);
  return (
    <Box width="full" pt="$4" mx="auto" mb="$5" minHeight="$4" px="$4" {...section}>
      <HStack alignItems="flex-end" mb="$2">
        {/* As wide as the link, so that the title stands in the middle while there is room. */}
        <Box flexGrow={1} flexShrink={1000} flexBasis={`${linkWidth}px`} />
        <Header
          variant="headerOne"
          margin={0}
          mb={0}
          flexShrink={1}
          textAlign="center"
          accessible
          aria-label={header}
        >
          {header}
        </Header>
        <Box flexGrow={1} alignItems="flex-end">
          {linkPath && linkText ? (
            <LinkBase
              linkPath={linkPath}
              onLayout={({ nativeEvent }) => setLinkWidth(nativeEvent.layout.width)}
              aria-label={linkAccessibilityLabel}
            >
              <HStack alignItems="center" _text={{ size: 'sm', textTransform: 'capitalize' }}>
                {linkText}
                <Icon variant="forward" size="$5" ml="$2" {...hiddenAccessibilityPlatformProps} />
              </HStack>
            </LinkBase>
          ) : null}
        </Box>
      </HStack>
      {children}
    </Box>
  );
}
