import { StyleSheet, View } from 'react-native';

import { StaticImage } from '@/components/static-image';
import { Text } from '@/ruv/components/text';
import { StaticImages } from '@/state/content/static-images';
import { useFormatMessage } from '@/state/intl/format-message';

/** Takes the place of the indicator of iOS, which is hidden: what pulling does, then that it works. */
export function PullHint({ isPulled, isRefreshing }: { isPulled: boolean; isRefreshing: boolean }) {
  const formatMessage = useFormatMessage();
  const text = formatMessage({ id: 'pullToRefresh' });
  return (
    <View style={[styles.overlay, isRefreshing && styles.refreshing]}>
      {isPulled && !isRefreshing ? (
        <>
          <Text fontWeight="bold" textAlign="center">
            {text}
          </Text>
          <StaticImage source={StaticImages.PullDownToReload} alt={text} />
        </>
      ) : null}
      {isRefreshing ? <StaticImage source={StaticImages.PullDownReloading} alt={text} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    left: 0,
    right: 0,
    paddingTop: 10,
    minHeight: 0,
    zIndex: 1,
    pointerEvents: 'none',
  },
  refreshing: { minHeight: 50 },
});
