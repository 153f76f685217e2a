import { useEffect, useState } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { primitive } from '@/ruv/themes/zu/primitives';
import { useFormatMessage } from '@/state/intl/format-message';

import { AccountDrawerPage } from './menu';
import { useDrawerMotion } from './use-drawer-motion';

const PADDING = primitive.spacing.$4;

/** The account menu, on a panel over the left of whatever was open. */
export function Account() {
  const formatMessage = useFormatMessage();
  const { top, bottom } = useSafeAreaInsets();
  const { panelWidth, offset, shade, isClosing, close, panHandlers } = useDrawerMotion();
  // The panel moves first: the menu's first drawing would hold it up.
  const [isMenuShown, setIsMenuShown] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsMenuShown(true), 0);
    return () => clearTimeout(timer);
  }, []);

  return (
    <View style={[styles.screen, isClosing && styles.untouchable]} {...panHandlers}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.shade, { opacity: shade }]} />
      <Pressable
        testID="account-drawer-backdrop"
        role="button"
        aria-label={formatMessage({ id: 'close' })}
        style={[styles.strip, { left: panelWidth }]}
        onPress={close}
      />
      <Animated.View
        style={[
          styles.panel,
          {
            width: panelWidth,
            paddingTop: top || PADDING,
            paddingBottom: bottom || PADDING,
            transform: [{ translateX: offset }],
          },
        ]}
      >
        {isMenuShown ? <AccountDrawerPage handleClose={close} /> : null}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden' },
  untouchable: { pointerEvents: 'none' },
  shade: { backgroundColor: 'black' },
  strip: { position: 'absolute', top: 0, right: 0, bottom: 0 },
  panel: {
    flex: 1,
    paddingHorizontal: PADDING,
    backgroundColor: primitive.zu.$mayoEggWhite,
  },
});
