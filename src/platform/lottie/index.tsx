import LottieView, { type AnimationObject } from 'lottie-react-native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LottieProps {
  source: unknown;
  /** Lies over the parent until the first picture. */
  coverColor?: string;
  onFinish: () => void;
  onFailure: () => void;
}

/** Plays a vector animation once over its whole parent, cut where it overflows. */
export function FullScreenLottie({ source, coverColor, onFinish, onFailure }: LottieProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    // The cover is a view of its own: the player would begin anew with each change of its props.
    <View style={[StyleSheet.absoluteFill, isLoaded ? null : { backgroundColor: coverColor }]}>
      <LottieView
        source={source as AnimationObject}
        autoPlay
        loop={false}
        resizeMode="cover"
        renderMode="HARDWARE"
        onAnimationLoaded={() => setIsLoaded(true)}
        onAnimationFinish={onFinish}
        onAnimationFailure={onFailure}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}
