import LottieView from 'lottie-react-native';
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';

export interface CoveringLottieProps {
  url: string;
  /** It shows its first frame until then. */
  isPlaying?: boolean;
  onLoad?: () => void;
  /** It is over, or can't be played. */
  onFinish?: () => void;
}

/** Plays the animation at that address once, over all of its parent. */
export function CoveringLottie({ url, isPlaying = true, onLoad, onFinish }: CoveringLottieProps) {
  const view = useRef<LottieView>(null);
  const startsAtOnce = useRef(isPlaying);
  useEffect(() => {
    if (isPlaying && !startsAtOnce.current) view.current?.play();
  }, [isPlaying]);
  return (
    <LottieView
      ref={view}
      source={{ uri: url }}
      autoPlay={isPlaying}
      loop={false}
      resizeMode="cover"
      renderMode="HARDWARE"
      onAnimationLoaded={onLoad}
      onAnimationFinish={onFinish}
      onAnimationFailure={onFinish}
      style={StyleSheet.absoluteFill}
    />
  );
}
