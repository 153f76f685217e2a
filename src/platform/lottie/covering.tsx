import LottieView from 'lottie-react-native';
import { StyleSheet } from 'react-native';

export interface CoveringLottieProps {
  url: string;
  onFinish?: () => void;
}

/** Plays the animation at that address once, over all of its parent. */
export const CoveringLottie = ({ url, onFinish }: CoveringLottieProps) => (
  <LottieView
    source={{ uri: url }}
    autoPlay
    loop={false}
    resizeMode="cover"
    onAnimationFinish={onFinish}
    style={StyleSheet.absoluteFill}
  />
);
