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
  ...scrollView
}: PullToReloadOptions & ScrollViewProps) {
  const { pullToReloadProps } = usePullToReload({ onRefresh, isDisabled, progressViewOffset });
  return (
    <View style={pullToReloadStyles.scrollViewContainer}>
      <ScrollView
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        {...pullToReloadProps}
        {...scrollView}
      />
    </View>
  );
}
