import type { ReactNode } from 'react';
import { Animated } from 'react-native';

import { makeRuvComponent } from '@/ruv/kit/component';

import { useAnimatedSwitch } from './use-animated-switch';

export const useFadeInAnimation = ({ isVisible }: { isVisible: boolean }) =>
  useAnimatedSwitch(isVisible);

function FadingView({
  isVisible = false,
  children,
}: {
  isVisible?: boolean;
  children?: ReactNode;
}) {
  const opacity = useFadeInAnimation({ isVisible });
  return (
    <Animated.View style={[{ opacity }, isVisible ? null : { height: 0, overflow: 'hidden' }]}>
      {children}
    </Animated.View>
  );
}

/** Fades in when it becomes visible; hidden, it takes no room. */
export const FadeInAnimatedView = makeRuvComponent(FadingView);
