import { useEffect, useRef, useState, type ComponentType } from 'react';
import type { PressableProps } from 'react-native';

import { hiddenAccessibilityPlatformProps } from '../../hidden-accessibility-props';
import { addWithConfig } from '../../kit/component';
import { Box, HStack, type BoxProps } from '../box';
import { Icon } from '../icon';
import { Pressable } from '../pressable';
import { Header, Text } from '../text';

import { CarouselSkeletonItem } from './skeleton-item';
import { getSlots, type SlotsProps } from './slots';
import { SnapCarousel, type SnapCarouselHandle } from './snap-carousel';

export { CarouselSkeletonItem } from './skeleton-item';

export interface CarouselProps<Item = unknown>
  extends Omit<BoxProps, 'children'>, SlotsProps<Item> {
  header?: string;
  linkText?: string;
  linkAction?: PressableProps['onPress'];
  itemWidth?: number;
  noBGColor?: boolean;
  customSkeletonItem?: ComponentType;
}

const DEFAULT_ITEM_WIDTH = 164;

/** A row of cards with its title and, where there is more, a link. */
function CardCarousel<Item>({
  header,
  linkText,
  linkAction,
  data,
  renderItem,
  keyExtractor,
  itemWidth = DEFAULT_ITEM_WIDTH,
  noBGColor = false,
  isLoading,
  customSkeletonItem = CarouselSkeletonItem,
  ...box
}: CarouselProps<Item>) {
  const [sliderWidth, setSliderWidth] = useState(1);
  const strip = useRef<SnapCarouselHandle>(null);
  useEffect(() => strip.current?.snapToItem(0), []);
  return (
    <Box
      bg={noBGColor ? 'transparent' : 'token.background-pattern'}
      width="full"
      maxWidth="1050px"
      mx="auto"
      py="$6"
      mb="$5"
      pl="$4"
      onLayout={({ nativeEvent }) => setSliderWidth(nativeEvent.layout.width)}
      {...box}
    >
      {header ? (
        <HStack mr="$4" mb="$3" justifyContent="space-between" alignItems="baseline">
          <Header variant="headerTwo" accessibilityHint="Carousel title" flexShrink={1}>
            {header}
          </Header>
          {linkText && linkAction ? (
            <Pressable role="link" flexDirection="row" alignItems="center" onPress={linkAction}>
              <Text mr="$2">{linkText}</Text>
              <Icon variant="forward" size="$5" {...hiddenAccessibilityPlatformProps} />
            </Pressable>
          ) : null}
        </HStack>
      ) : null}
      <SnapCarousel
        ref={strip}
        {...getSlots({ data, renderItem, keyExtractor, isLoading }, customSkeletonItem)}
        itemWidth={itemWidth || DEFAULT_ITEM_WIDTH}
        sliderWidth={sliderWidth}
        activeSlideAlignment="start"
        inactiveSlideScale={1}
        inactiveSlideOpacity={0.7}
        loop={false}
      />
    </Box>
  );
}

export const Carousel = addWithConfig(CardCarousel);
