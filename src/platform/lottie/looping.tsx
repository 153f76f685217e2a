import LottieView from 'lottie-react-native';
import type { ImageStyle, ViewStyle } from 'react-native';

/** Plays the animation at that address, over and over. */
export function LoopingLottie({ url, style }: { url: string; style: ImageStyle }) {
  return <LottieView source={{ uri: url }} autoPlay loop style={style as ViewStyle} />;
}
