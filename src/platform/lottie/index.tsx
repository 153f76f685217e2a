import LottieView, { type AnimationObject } from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export interface LottieProps {
  source: unknown;
  /** Lies over the parent until the first picture. A phone has the system's splash for that. */
  coverColor?: string;
  onFinish: () => void;
  onFailure: () => void;
}

/** Plays a vector animation once over its whole parent, cut where it overflows. */
export function FullScreenLottie({ source, onFinish, onFailure }: LottieProps) {
  return (
    <LottieView
      source={source as AnimationObject}
      autoPlay
      loop={false}
      resizeMode="cover"
      renderMode="HARDWARE"
      onAnimationFinish={onFinish}
      onAnimationFailure={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
