import { lazy, Suspense, type ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

export interface PulseProps {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

// What moves it is large, and the first screen has better things to wait for.
const MovingPulse = lazy(() => import('./moving-pulse'));

/** Fades its content there and back for as long as it waits; no work for the app meanwhile. */
export function Pulse(props: PulseProps) {
  return (
    <Suspense fallback={<View {...props} aria-hidden />}>
      <MovingPulse {...props} />
    </Suspense>
  );
}
