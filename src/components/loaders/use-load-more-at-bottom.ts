import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

const NEAR_END = 100;

/** Calls for more on every scroll near the end; the list itself knows whether it already loads. */
export function useLoadMoreAtBottom(onLoadMore: () => void) {
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { layoutMeasurement, contentOffset, contentSize } = nativeEvent;
    if (layoutMeasurement.height + contentOffset.y >= contentSize.height - NEAR_END) onLoadMore();
  };
  return { onScroll };
}
