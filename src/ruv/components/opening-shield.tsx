import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useOpenLayers } from './open-layers';

/** So soon the second tap of a double tap comes, on Android. */
const DOUBLE_TAP_MS = 300;

function Shield() {
  const [isNeeded, setIsNeeded] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsNeeded(false), DOUBLE_TAP_MS);
    return () => clearTimeout(timer);
  }, []);
  // Android would leave out a view that shows nothing.
  return isNeeded ? <View style={StyleSheet.absoluteFill} collapsable={false} aria-hidden /> : null;
}

/**
 * Lies over a page, a layer or a list that has just opened or moved, or from which another layer has
 * just gone. It takes the second tap of a double tap: that one was meant for what stood there before,
 * not for the button that is under the finger now.
 */
export const OpeningShield = () => <Shield key={useOpenLayers()} />;
