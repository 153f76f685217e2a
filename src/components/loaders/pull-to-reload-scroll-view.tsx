import { ScrollView, StyleSheet, View, type ScrollViewProps } from 'react-native';

import { usePullToReload, type PullToReloadOptions } from './use-pull-to-reload';

export const pullToReloadStyles = StyleSheet.create({
  scrollViewContainer: { flex: 1, position: 'relative' },
});

/** A page that reloads when it is pulled down. */
export function PullToReloadScrollView({
  onRefresh,
  isDisabled,
  progressViewOffset,
  onScroll,
  onScrollBeginDrag,
  onScrollEndDrag,
  ...scrollView
}: PullToReloadOptions & ScrollViewProps) {
  const { pullToReloadProps: pull, pullToReloadSpinner } = usePullToReload({
    onRefresh,
    isDisabled,
    progressViewOffset,
  });
  return (
    <View style={pullToReloadStyles.scrollViewContainer}>
      {pullToReloadSpinner}
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        refreshControl={pull.refreshControl}
        {...scrollView}
        onScroll={(event) => {
          pull.onScroll?.(event);
          onScroll?.(event);
        }}
        onScrollBeginDrag={(event) => {
          pull.onScrollBeginDrag?.(event);
          onScrollBeginDrag?.(event);
        }}
        onScrollEndDrag={(event) => {
          pull.onScrollEndDrag?.(event);
          onScrollEndDrag?.(event);
        }}
      />
    </View>
  );
}
