import { useEffect, useState } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { useMoves } from './open-layers';

/** On Android, the second tap of a double tap comes within this time. */
const DOUBLE_TAP_MS = 300;
/** How far from the first tap it may land. */
const REACH = 48;

let lastTouch = { pageX: -REACH, pageY: -REACH };

/** For the view around a page or a layer. It only looks on. */
export const touchWatch = {
  onStartShouldSetResponderCapture: ({ nativeEvent }: GestureResponderEvent) => {
    lastTouch = { pageX: nativeEvent.pageX, pageY: nativeEvent.pageY };
    return false;
  },
};

function Shield() {
  const [place] = useState(() => ({
    left: lastTouch.pageX - REACH,
    top: lastTouch.pageY - REACH,
  }));
  const [isNeeded, setIsNeeded] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNeeded(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  // Android would leave out a view that shows nothing.
  return isNeeded ? (
    <View style={[styles.shield, place]} collapsable={false} aria-hidden testID="opening-shield" />
  ) : null;
}

/**
 * Lies over the place of the last touch when something else has come there, and takes the second tap
 * of a double tap: that one was meant for what stood there before. The app's pages have one, and
 * each layer over them, in its whole window.
 */
export const OpeningShield = () => <Shield key={useMoves()} />;

/**
 * The same for a keyboard. A browser gives the focus to what comes first in an opening layer. If that
 * were the backdrop, a second Enter, or the end of a long one, would close the layer again.
 */
export const OpeningFocus = () => <View style={styles.focus} tabIndex={-1} />;

const styles = StyleSheet.create({
  shield: { position: 'absolute', width: 2 * REACH, height: 2 * REACH },
  // A browser would draw a frame around nothing.
  focus: { position: 'absolute', outlineStyle: 'solid', outlineWidth: 0 },
});
