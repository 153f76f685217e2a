import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated, PanResponder, useWindowDimensions } from 'react-native';

import { hasNativeDriver } from '@/platform/animation-driver';
import { TRANSITION_ANIMATION_TIME_MS } from '@/utils/constants';
import { useStableCallback } from '@/utils/hooks/use-stable-callback';
import { goBackOrHome } from '@/utils/routing/go-back-or-home';

const PANEL_SHARE = 0.9;
const SHADE = 0.5;
/** Less than that is a tap, or a finger on its way up or down. */
const PAN_START = 10;

const animate = (value: Animated.Value, toValue: number) =>
  Animated.timing(value, {
    toValue,
    duration: TRANSITION_ANIMATION_TIME_MS,
    useNativeDriver: hasNativeDriver,
  }).start();

/** The panel slides in with the route, out beneath the pages that it leads to, and follows a finger. */
export function useDrawerMotion() {
  const { width } = useWindowDimensions();
  const panelWidth = PANEL_SHARE * width;
  const [{ offset, shade }] = useState(() => ({
    offset: new Animated.Value(-panelWidth),
    shade: new Animated.Value(0),
  }));
  const [isClosing, setIsClosing] = useState(false);
  const isFocused = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  const enter = useStableCallback(() => {
    isFocused.current = true;
    if (isClosing) {
      goBackOrHome();
      return;
    }
    animate(offset, 0);
    animate(shade, SHADE);
  });
  const leave = useStableCallback(() => {
    isFocused.current = false;
    animate(offset, -panelWidth);
  });
  useFocusEffect(
    useCallback(() => {
      enter();
      return leave;
    }, [enter, leave]),
  );

  const close = useStableCallback(() => {
    if (isClosing) return;
    setIsClosing(true);
    animate(offset, -panelWidth);
    animate(shade, 0);
    // A link may have opened a page over it meanwhile: then the drawer goes when the guest returns.
    timer.current = setTimeout(() => {
      if (isFocused.current) goBackOrHome();
    }, TRANSITION_ANIMATION_TIME_MS);
  });

  const settle = useStableCallback((dx: number) => {
    if (dx < -panelWidth / 3) close();
    else animate(offset, 0);
  });
  const [pan] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponder: (_event, { dx, dy }) =>
        Math.abs(dx) > PAN_START && Math.abs(dx) > Math.abs(dy),
      onPanResponderMove: (_event, { dx }) => {
        if (dx < 0) offset.setValue(dx);
      },
      onPanResponderRelease: (_event, { dx }) => settle(dx),
      onPanResponderTerminate: () => settle(0),
    }),
  );

  return { panelWidth, offset, shade, isClosing, close, panHandlers: pan.panHandlers };
}
