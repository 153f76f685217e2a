import { useImperativeHandle, useRef, useState, type ReactElement, type Ref } from 'react';
import {
  ScrollView,
  View,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  type ViewStyle,
} from 'react-native';

export interface SnapCarouselHandle {
  snapToItem: (index: number) => void;
  snapToNext: () => void;
}

export interface SnapCarouselProps<Item> {
  data: readonly Item[];
  renderItem: (slide: { item: Item; index: number }) => ReactElement | null;
  keyExtractor?: (item: Item, index: number) => string;
  itemWidth: number;
  /** The visible width. */
  sliderWidth: number;
  activeSlideAlignment: 'start' | 'center';
  inactiveSlideOpacity: number;
  inactiveSlideScale: number;
  /** After the last slide comes the first. */
  loop: boolean;
  contentContainerCustomStyle?: StyleProp<ViewStyle>;
  slideStyle?: StyleProp<ViewStyle>;
  onSnapToItem?: (index: number) => void;
  ref?: Ref<SnapCarouselHandle>;
}

/** A strip of slides that snap into place. */
export function SnapCarousel<Item>({
  data,
  renderItem,
  keyExtractor,
  itemWidth,
  sliderWidth,
  activeSlideAlignment,
  inactiveSlideOpacity,
  inactiveSlideScale,
  loop,
  contentContainerCustomStyle,
  slideStyle,
  onSnapToItem,
  ref,
}: SnapCarouselProps<Item>) {
  const scroll = useRef<ScrollView>(null);
  const [active, setActive] = useState(0);
  const last = data.length - 1;
  const isCentred = activeSlideAlignment === 'center';

  const settle = (index: number) => {
    if (index === active) return;
    setActive(index);
    onSnapToItem?.(index);
  };
  const snapToItem = (index: number) => {
    const target = Math.min(Math.max(index, 0), Math.max(last, 0));
    scroll.current?.scrollTo({ x: target * itemWidth, animated: true });
    settle(target);
  };
  useImperativeHandle(ref, () => ({
    snapToItem,
    snapToNext: () => snapToItem(active === last && loop ? 0 : active + 1),
  }));

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    // The last slides of a strip can't reach its start.
    const isAtEnd = contentOffset.x + layoutMeasurement.width >= contentSize.width - 1;
    const nearest = Math.round(contentOffset.x / itemWidth);
    settle(isAtEnd && !isCentred && contentOffset.x > 0 ? last : Math.min(nearest, last));
  };
  const margin = isCentred ? Math.max(0, (sliderWidth - itemWidth) / 2) : 0;

  return (
    <ScrollView
      ref={scroll}
      horizontal
      role="list"
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      snapToInterval={itemWidth}
      scrollEventThrottle={32}
      onScroll={handleScroll}
      style={{ width: '100%' }}
      contentContainerStyle={[
        contentContainerCustomStyle,
        margin ? { paddingHorizontal: margin } : null,
      ]}
    >
      {data.map((item, index) => (
        <View
          key={keyExtractor?.(item, index) ?? index}
          role="listitem"
          style={[
            { width: itemWidth },
            slideStyle,
            index === active
              ? null
              : { opacity: inactiveSlideOpacity, transform: [{ scale: inactiveSlideScale }] },
          ]}
        >
          {renderItem({ item, index })}
        </View>
      ))}
    </ScrollView>
  );
}
