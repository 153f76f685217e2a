import LottieView from 'lottie-react-native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

export interface CoveringLottieProps {
  url: string;
  /** It shows its first frame until then. */
  isPlaying?: boolean;
  onLoad?: () => void;
  /** It is over, or can't be played. */
  onFinish?: () => void;
  /** Instead of `onFinish`, where something else can be shown. */
  onFailure?: () => void;
  /** Whether all of it is to be seen, or it leaves nothing of its parent free. */
  fit?: 'contain' | 'cover';
}

/** Plays the animation at that address once, over all of its parent. */
export function CoveringLottie({
  url,
  isPlaying = true,
  onLoad,
  onFinish,
  onFailure = onFinish,
  fit = 'cover',
}: CoveringLottieProps) {
  const view = useRef<LottieView>(null);
  const startsAtOnce = useRef(isPlaying);
  // The player begins anew whenever its tab is shown again, unless it is told not to.
  const [finishedUrl, setFinishedUrl] = useState<string>();
  useEffect(() => {
    if (isPlaying && !startsAtOnce.current) view.current?.play();
  }, [isPlaying]);
  return (
    <LottieView
      ref={view}
      source={{ uri: url }}
      autoPlay={isPlaying && finishedUrl !== url}
      loop={false}
      resizeMode={fit}
      renderMode="HARDWARE"
      onAnimationLoaded={onLoad}
      onAnimationFinish={() => {
        setFinishedUrl(url);
        onFinish?.();
      }}
      onAnimationFailure={onFailure}
      style={StyleSheet.absoluteFill}
    />
  );
}
